/*
 * Checks which launch links are followed, which browser Android is given and how intent addresses
 * are rewritten. A start of the app is played by loading its modules anew, which clears what they
 * remember, while the store lives on from one start to the next.
 */
import {getCustomTabsSupportingBrowsersAsync, openBrowserAsync} from 'expo-web-browser';
import {Linking, Platform} from 'react-native';
import {asyncStore} from './asyncStore';
import type * as BundleUpdate from './bundleUpdate';
import type * as Opener from './linkOpener';

jest.unmock('./linkOpener');
// An update always waits here, so the restart goes through; reloading does nothing, and the test
// itself starts the app again.
jest.mock('expo-updates', () => ({
  latestContext: {isUpdatePending: true},
  reloadAsync: async () => {},
}));
jest.mock('expo-web-browser', () => ({
  getCustomTabsSupportingBrowsersAsync: jest.fn(),
  openBrowserAsync: jest.fn(),
}));

/** The app's code as it starts: it remembers what the phone has stored. */
function start() {
  let app!: Pick<typeof Opener, 'launchLink'> &
    Pick<typeof BundleUpdate, 'restartIntoWaitingUpdate'>;
  // Gives each isolated start the same store object, so what one start writes the next can read.
  jest.doMock('./asyncStore', () => ({asyncStore}));
  jest.isolateModules(() => {
    const {launchLink} = jest.requireActual<typeof Opener>('./linkOpener');
    const {restartIntoWaitingUpdate} = jest.requireActual<typeof BundleUpdate>('./bundleUpdate');
    app = {launchLink, restartIntoWaitingUpdate};
  });
  return app;
}

const LINK = 'ovsellerapp://orders';
jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(LINK);

test('the link that started the app is not followed again when the app starts into an update', async () => {
  const first = start();
  expect(await first.launchLink()).toBe(LINK);
  await first.restartIntoWaitingUpdate();
  // The restart has stored the link, so this start finds the two equal and gives null. It also
  // removes the entry, which is why the start after it follows the link again.
  expect(await start().launchLink()).toBeNull();
  expect(await start().launchLink()).toBe(LINK); // another day
});

test.each([
  ['android', LINK], // a mail's link, tapped again after the way back had closed the app
  ['ios', null], // the phone names the one that started it, whenever it is asked
])('on %s, a link that is named again while the code runs on: %s', async (OS, link) => {
  // Only on iOS does a second call stop at the module's own flag. Android asks for the link again
  // and, with nothing stored, gives it.
  jest.replaceProperty(Platform, 'OS', OS as typeof Platform.OS);
  const {launchLink} = start();
  await launchLink();
  expect(await launchLink()).toBe(link);
});

test.each([
  [null, ['a.browser', 'another'], 'a.browser'], // the seller has two, and has chosen none
  ['another', ['a.browser', 'another'], 'another'],
  [null, [], undefined],
])(
  'Android never gets a page of ours without a browser: %s of %s',
  async (chosen, all, browser) => {
    jest.replaceProperty(Platform, 'OS', 'android');
    jest.mocked(openBrowserAsync).mockClear();
    jest.mocked(getCustomTabsSupportingBrowsersAsync).mockResolvedValue({
      defaultBrowserPackage: chosen as string | undefined,
      browserPackages: all,
      servicePackages: [],
    });
    const {openInBrowser} = jest.requireActual<typeof Opener>('./linkOpener');
    // Without a browser the call rejects; that is swallowed here so that the check below can show
    // that nothing was opened.
    await openInBrowser('https://seller.test/blog').catch(() => {});
    const opened = jest.mocked(openBrowserAsync).mock.calls.map(([, options]) => options);
    expect(opened).toEqual(browser ? [{browserPackage: browser}] : []);
  },
);

// From the first link come the place "//pay?am=5" and the scheme "upi", joined by a colon. An
// address of another form passes unchanged.
test.each([
  ['intent://pay?am=5#Intent;package=a.bank;scheme=upi;end', 'upi://pay?am=5'],
  ['tel:1800', 'tel:1800'],
])('the link %s of a page opens %s', async (link, address) => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await jest.requireActual<typeof Opener>('./linkOpener').openOutside(link);
  expect(open).toHaveBeenLastCalledWith(address);
});
