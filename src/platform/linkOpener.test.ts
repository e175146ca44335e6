import {Linking} from 'react-native';
import {asyncStore} from './asyncStore';
import type * as BundleUpdate from './bundleUpdate';
import type * as Opener from './linkOpener';

jest.unmock('./linkOpener');
jest.mock('expo-updates', () => ({
  latestContext: {isUpdatePending: true},
  reloadAsync: async () => {},
}));
jest.mock('expo-web-browser', () => ({}));

/** The app's code as it starts: it remembers what the phone has stored. */
function start() {
  let app!: Pick<typeof Opener, 'launchLink'> &
    Pick<typeof BundleUpdate, 'restartIntoWaitingUpdate'>;
  jest.doMock('./asyncStore', () => ({asyncStore}));
  jest.isolateModules(() => {
    const {launchLink} = jest.requireActual<typeof Opener>('./linkOpener');
    const {restartIntoWaitingUpdate} = jest.requireActual<typeof BundleUpdate>('./bundleUpdate');
    app = {launchLink, restartIntoWaitingUpdate};
  });
  return app;
}

const LINK = 'ovsellerapp://orders';
const getInitialURL = jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(LINK);

test('the link that started the app is followed once, also when the app starts into an update', async () => {
  const first = start();
  expect(await first.launchLink()).toBe(LINK);
  expect(await first.launchLink()).toBeNull();
  await first.restartIntoWaitingUpdate();
  const updated = start();
  expect(await updated.launchLink()).toBeNull();

  getInitialURL.mockResolvedValueOnce('ovsellerapp://returns');
  expect(await updated.launchLink()).toBe('ovsellerapp://returns');
  expect(await start().launchLink()).toBe(LINK); // another day
});
