import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {openMarketplace} from '@test/openMarketplace';
import {renderFeature} from '@test/renderFeature';
import {HomeHeader} from '../header/HomeHeader';

const locations = {path: '/user/location/pickup'};

async function openHeader(accountName = 'demo') {
  const marketplace = await openMarketplace(accountName);
  renderFeature('Homepage', HomeHeader);
  const askForCodes = () => fireEvent.press(screen.getByLabelText('Pickup OTC'));
  return {marketplace, askForCodes};
}

const codes = () => screen.queryAllByText(/^\d{4}$/).map(code => code.props.children);

test.each([
  [{status: 500, body: {}}, 'Unable to load warehouses. Please try again.'],
  [{body: {}}, 'Unable to load warehouses. Please try again.'],
  [{body: {locations: []}}, 'No pickup warehouse found.'],
])('warehouses answered by %j: %s The next tap tries again', async (answer, message) => {
  const {marketplace, askForCodes} = await openHeader();
  marketplace.next({...locations, ...answer});
  askForCodes();
  await screen.findByText(message);
  await waitFor(() => expect(screen.queryByText('Loading warehouses...')).not.toBeOnTheScreen());
  askForCodes();
  await screen.findByText('Jayanagar Shop');
});

test('a seller who does not wait for the warehouses is not shown them later', async () => {
  const {marketplace, askForCodes} = await openHeader();
  marketplace.next({...locations, delay: 500});
  askForCodes();
  await screen.findByText('Loading warehouses...');
  await act(() => jest.advanceTimersByTimeAsync(300));
  fireEvent.press(screen.getByLabelText('Close'));
  await act(() => jest.advanceTimersByTimeAsync(300));
  expect(screen.queryByText('Jayanagar Shop')).not.toBeOnTheScreen();
});

test('each opening has new codes, which belong to the warehouse beside them', async () => {
  const {marketplace, askForCodes} = await openHeader();
  askForCodes();
  fireEvent.press(await screen.findByText('Peenya Godown'));
  await waitFor(() => expect(codes()).toHaveLength(2));
  const first = codes();

  fireEvent.press(screen.getByText('Change location'));
  fireEvent.press(await screen.findByText('Cancel'));
  await waitFor(() => expect(codes()).toHaveLength(2));
  expect(codes()).not.toEqual(first);

  fireEvent.press(screen.getByText('Change location'));
  marketplace.next({path: 'tkr_getOTC', body: {data: {otcDetails: {has_error: true}}}});
  fireEvent.press(await screen.findByText('Jayanagar Shop'));
  await screen.findByText('Unable to load the OTC');
  expect(codes()).toEqual([]);
  marketplace.next({path: 'tkr_getOTC', status: 500, body: {}});
  fireEvent.press(screen.getByText('RETRY'));
  await waitFor(() => expect(marketplace.calls.length).toBeGreaterThan(3));
  fireEvent.press(await screen.findByText('RETRY'));
  await waitFor(() => expect(codes()).toHaveLength(1));
  expect(screen.getAllByText('No pickups or returns scheduled yet')).toHaveLength(1);
  expect(marketplace.calls.filter(({path}) => path === locations.path)).toHaveLength(1);
});

test('a code that came is shown, whatever went wrong with the others', async () => {
  const {marketplace, askForCodes} = await openHeader('9876543210');
  const otc_details = [{type: 'LARGE', flow: 'RETURN', otc: '4711'}];
  const otcDetails = {location_id: null, has_error: true, error_code: 'NO_PICKUP', otc_details};
  marketplace.next({path: 'tkr_getOTC', body: {data: {otcDetails}}});
  askForCodes();
  await screen.findByText('4711');
  screen.getByText('RETRY');
  expect(screen.queryByText('No pickups or returns scheduled yet')).not.toBeOnTheScreen();
});

test('the only warehouse needs no choosing; however slow, its codes are made once', async () => {
  const {marketplace, askForCodes} = await openHeader('9876543210');
  marketplace.next({path: 'tkr_getOTC', delay: 12_000});
  askForCodes();
  await screen.findByText('Kanchipuram Weavers’ House');
  const {length} = marketplace.calls;
  await waitFor(() => expect(codes()).toHaveLength(2), {timeout: 13_000});
  expect(marketplace.calls).toHaveLength(length);
});
