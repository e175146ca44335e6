import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {moEngageCalls} from '@/platform/moengage.web';
import {flagStore} from '@/runtime/stores';
import {HelperViews} from '@/ui/overlays';
import {openMarketplace} from '@test/openMarketplace';
import {renderFeature} from '@test/renderFeature';
import {askForAdvertisingId} from '.';

const ask = () => act(askForAdvertisingId);
const consents = () => moEngageCalls.filter(({name}) => name === 'setAdvertisingIdTracking');

test('a seller is asked until there is an answer, and only a yes changes anything', async () => {
  const marketplace = await openMarketplace('demo');
  const questions = () => marketplace.calls.filter(({path}) => path.includes('configuration/app'));
  renderFeature('Login', HelperViews);
  await ask();
  expect(questions()).toHaveLength(0);

  flagStore.setState(({keys}) => ({keys: {...keys, enableAdIdPolicyDrawer: true}}));
  await ask();
  expect(await screen.findByText(/policy\.html/)).toBeOnTheScreen();

  await ask();
  fireEvent.press(screen.getByText('NOT NOW'));
  await waitFor(() => expect(screen.queryByText('NOT NOW')).toBeNull());
  expect(consents()).toHaveLength(0);

  await ask();
  expect(questions()).toHaveLength(2);
});
