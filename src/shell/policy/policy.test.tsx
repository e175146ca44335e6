import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {asyncStore} from '@/platform/asyncStore';
import {moEngageCalls} from '@/platform/moengage.web';
import {updateDCSConfig} from '@/runtime/remote';
import {HelperViews} from '@/ui/overlays';
import {openMarketplace} from '@test/openMarketplace';
import {renderFeature} from '@test/renderFeature';
import {askForAdvertisingId} from '.';

const ask = () => act(async () => void askForAdvertisingId());
const consents = () =>
  moEngageCalls.filter(({name}) => name === 'setAdvertisingIdTracking').map(({args}) => args);

beforeEach(async () => {
  await asyncStore.removeItem('GOOGLE_AD_ID_UPDATE');
  moEngageCalls.length = 0;
});

test.each([
  ['NOT NOW', []],
  ['CONTINUE', [[true]]],
])('a seller is asked until there is an answer; %s tells MoEngage %j', async (answer, told) => {
  const marketplace = await openMarketplace('9876543210');
  const questions = () => marketplace.calls.filter(({path}) => path.includes('configuration/app'));
  renderFeature('Login', HelperViews);
  await ask();
  expect(questions()).toHaveLength(0);

  await act(updateDCSConfig);
  await ask();
  expect(await screen.findByText(/policy\.html/)).toBeOnTheScreen();

  fireEvent.press(screen.getByText(answer));
  await waitFor(() => expect(screen.queryByText(answer)).not.toBeOnTheScreen());
  expect(consents()).toEqual(told);

  await ask();
  expect(questions()).toHaveLength(1);
});
