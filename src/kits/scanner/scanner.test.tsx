import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {goTo, openRoute} from '@test/renderFeature';
import {askForCamera, type CameraPermission} from '@/platform/cameraPermission';
import {openPhoneSettings} from '@/platform/settings';
import {navigationRef} from '@/runtime/links';
import {showToast} from '@/ui/overlays';

const onScanResult = jest.fn();
const message = 'We need permission to use camera to scan TrackingID';

const screenInFront = () => navigationRef.getCurrentRoute()?.name;

async function openScanner(answer: CameraPermission | Promise<CameraPermission>) {
  jest.mocked(askForCamera).mockImplementationOnce(async () => answer);
  await openRoute('Orders', {screen: 'OrderSearch'});
  const params = {onScanResult};
  await goTo('Orders', {screen: 'TrackingIDScanner', params});
  await waitFor(() => expect(askForCamera).toHaveBeenCalled());
}

beforeEach(() => jest.clearAllMocks());

test('the first code of several is handed over', async () => {
  await openScanner('granted');
  const camera = await screen.findByTestId('camera');
  fireEvent(camera, 'read', {data: 'TRK1'});
  fireEvent(camera, 'read', {data: 'TRK2'});
  expect(onScanResult.mock.calls).toEqual([['TRK1']]);
  await waitFor(() => expect(screenInFront()).toBe('OrderSearch'));
});

test('refused the camera, the seller reads why and is back where they came from', async () => {
  await openScanner('denied');
  await waitFor(() => expect(screenInFront()).toBe('OrderSearch'));
  expect(showToast).toHaveBeenCalledWith(message);
  expect(onScanResult).not.toHaveBeenCalled();
});

test.each([
  ['Go to settings', 1],
  ['Cancel', 0],
])('blocked, the drawer offers "%s"', async (button, openedSettings) => {
  await openScanner('blocked');
  await screen.findByText(message);
  fireEvent.press(screen.getByText(button));
  await waitFor(() => expect(screenInFront()).toBe('OrderSearch'));
  expect(openPhoneSettings).toHaveBeenCalledTimes(openedSettings);
});

test('an answer that comes after the seller has left leads nowhere', async () => {
  let refuse = () => {};
  await openScanner(new Promise(resolve => (refuse = () => resolve('denied'))));
  act(() => navigationRef.goBack());
  await act(async () => refuse());
  expect(screenInFront()).toBe('OrderSearch');
  expect(showToast).not.toHaveBeenCalled();
});
