import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {Alert, DeviceEventEmitter} from 'react-native';
import {openMarketplace} from '@test/openMarketplace';
import {Phone} from '@test/Phone';
import {resetForm} from '@test/resetForm';
import {firstScreenOf, type RootRoute, type RootRouteRow, rootRoutes} from '@/routes';
import {navigationRef, openScreen, openURL} from '@/runtime/links';
import {handleLogin, handleLogout} from '@/runtime/session';
import {getSellerData} from '@/runtime/stores';
import {resetNavigation} from '@/shell/navigation';
import {HelperViews} from '@/ui/overlays';
import {orvantaTheme, ThemeProvider} from '@/ui/theme';
import {ftueStorage} from '@/ui/tutorial';
import DrawerApp from './DrawerApp';
import {NavigationRoot} from './NavigationRoot';
import {TabsApp} from './TabsApp';

jest.mock('@/platform/splash');
// The drawer's library still asks for what React Native is about to drop, and does without it.
jest.mock('react-native', () =>
  Object.defineProperty(jest.requireActual('react-native'), 'InteractionManager', {
    value: undefined,
  }),
);

const homeOf = (name: RootRoute) => {
  const {area} = rootRoutes.find(row => row.name === name) as RootRouteRow;
  const isAlone = !area || Object.keys(area.screens).length === 1;
  return isAlone ? {name: 'Homepage'} : {name, params: {screen: firstScreenOf(area)}};
};

/** Everything that closes a screen. */
const ways = {
  'the arrow': () => fireEvent.press(screen.getAllByLabelText('Back-Icon').at(-1)!),
  "the phone's button": () => void DeviceEventEmitter.emit('hardwareBackPress'),
  // What the stack makes of one that it has held up.
  "an iPhone's swipe": () => navigationRef.dispatch({type: 'POP', payload: {count: 1}}),
  'a tab': () => resetNavigation({route: 'Orders'}),
  'a link': () => openURL('ovsellerapp://homepage'),
  'a link in the area': (name: RootRoute) => openScreen(homeOf(name)),
};

interface Place {
  /** What is written, for a label. */
  texts: Record<string, string>;
  /** Another record of that kind, which has nothing of it. */
  other?: object;
  /** In words of its own; null where it is kept without one. */
  question?: string | null;
  /** What comes back would pass for what the shop has. */
  isOverRecord?: boolean;
}

const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));

async function openApp(App = TabsApp) {
  jest.spyOn(Alert, 'alert').mockImplementation();
  await openMarketplace('demo');
  // No introduction comes in between.
  await ftueStorage.completeFTUE('image-helper');
  render(
    <NavigationRoot>
      <ThemeProvider theme={orvantaTheme}>
        <App />
        <HelperViews />
      </ThemeProvider>
    </NavigationRoot>,
    {wrapper: Phone},
  );
  await act(async () => {});
}

/** Answers what is asked, in a dialog or a drawer, and tells what that was. */
async function answer(question: string | null, button: 'CANCEL' | 'DISCARD') {
  const [title, , buttons] = jest.mocked(Alert.alert).mock.lastCall ?? [];
  jest.mocked(Alert.alert).mockClear();
  await act(async () => buttons?.find(({text}) => text === button)?.onPress?.());
  if (title || !question || !screen.queryByText(question)) return title ?? null;
  fireEvent.press(
    button === 'CANCEL' ? screen.getByLabelText('Close') : screen.getByText(/^discard$/i),
  );
  await settle();
  return question;
}

test.each<[string, RootRoute, object, Place]>([
  [
    'a reply to a claim',
    'TVG',
    {screen: 'TVGTicketDetails', params: {claimId: 'CLM2612260115'}},
    {
      texts: {Reply: 'Half a reply'},
      other: {claimId: 'CLM2612260123'},
      question: 'Discard reply?',
    },
  ],
  [
    'a new claim',
    'TVG',
    {screen: 'TVGValidation', params: {returnDetails: {order_item_id: 'OI43100501'}}},
    {
      texts: {'Detailed description of the issue': 'Broken'},
      other: {returnDetails: {order_item_id: 'OI43090716261'}},
      question: 'Discard TVG Claim?',
    },
  ],
  [
    'a label',
    'Orders',
    {screen: 'InvoiceDetails', params: {shipmentID: 'SH7001'}},
    {
      texts: {'Length (in cms)': '90'},
      other: {shipmentID: 'SH7002'},
      question: 'Discard these details?',
      isOverRecord: true,
    },
  ],
  [
    'a listing to be',
    'Listings',
    {screen: 'StartSelling', params: {osn: 'LNB3ERT5FO14'}},
    {texts: {'Your selling price': '321'}, other: {osn: 'LNBR9W9K7AB8'}},
  ],
  [
    'an application',
    'Listings',
    {
      screen: 'BrandApprovalForm',
      params: {vertical: 'honey', sourceid: 'SELECTION_INSIGHTS_UI'},
    },
    {texts: {'FSSAI licence number': '1152'}},
  ],
  [
    'the price of a listing',
    'Listings',
    {
      screen: 'EditListing',
      params: {listingID: 'LSTLNB3ERT5FO14S1', formType: 'PRICING', isPrice: true},
    },
    {
      texts: {'Your selling price': '321'},
      other: {listingID: 'LSTLNBR9W9K7AB8S1', formType: 'PRICING', isPrice: true},
      isOverRecord: true,
    },
  ],
  [
    'the draft of a listing',
    'Listings',
    {screen: 'Draft', params: {mode: 'EDIT', id: 'DRS11001'}},
    {
      texts: {'Product name': 'Half a name'},
      other: {mode: 'EDIT', id: 'DRS11002'},
      question: 'Do you want to save or discard changes?',
      isOverRecord: true,
    },
  ],
  [
    'a campaign',
    'PLA',
    {screen: 'PLACreateCampaign'},
    {
      texts: {'Campaign Name': 'Pongal'},
      other: {adGroups: [{name: 'Boxes', commodityId: 701, listingIds: ['L1']}]},
      question: 'Discard this Campaign?',
      isOverRecord: true,
    },
  ],
  [
    'feedback about the app',
    'Feedback',
    {},
    {texts: {'How could we make this app more useful': 'A map of my orders'}},
  ],
  [
    'an answer to a buyer',
    'BuyerQns',
    {screen: 'BuyerQnsDetail', params: {osn: 'LNB3ERT5FO14', status: 'ASSIGNED'}},
    {texts: {'Your answer': 'It weighs'}, question: null},
  ],
])('%s is asked about or kept, whichever way the seller leaves', async (_, name, params, place) => {
  const {texts, other, question = 'Discard your changes?', isOverRecord = false} = place;
  await openApp();
  const open = async (record = {}) => {
    act(() => openScreen({name, params: {...params, ...record}}));
    await settle();
  };
  const written = Object.entries(texts);
  const expectAll = () =>
    written.forEach(([label, text]) =>
      expect(screen.getByLabelText(label)).toHaveDisplayValue(text),
    );

  // It lies beneath the form.
  await act(async () => openScreen(homeOf(name)));
  await open();
  const valueOf = (label: string) => screen.getByLabelText(label).props.value as string;
  const untouched = written.map(([label]) => valueOf(label));
  const write = async () => {
    written.forEach(([label, text]) => fireEvent.changeText(screen.getByLabelText(label), text));
    await settle();
  };
  await write();
  expect(screen.queryByText(/^Not saved yet/)).not.toBeOnTheScreen();
  const asked: Record<string, string | null> = {};
  for (const [way, leave] of Object.entries(ways)) {
    await act(async () => leave(name));
    asked[way] = await answer(question, 'CANCEL');
    await open();
    expectAll();
  }
  expect(asked).toEqual(Object.fromEntries(Object.keys(ways).map(way => [way, question])));

  const seller = getSellerData()!;
  await act(() => handleLogout({skipLogoutCall: true}));
  expect(navigationRef.getCurrentRoute()?.name).toBe('LoginHome');
  await act(async () => handleLogin({seller, sessionID: 'S1.2', accountID: 'A1'}));
  if (other) {
    await open({params: other});
    written.forEach(([label, text]) => expect(valueOf(label)).not.toBe(text));
  }
  await open();
  expectAll();
  expect(screen.queryAllByText(/^Not saved yet/)).toHaveLength(isOverRecord ? 1 : 0);
  if (isOverRecord) {
    await resetForm();
    expect(written.map(([label]) => valueOf(label))).toEqual(untouched);
    await write();
    expect(screen.queryByText(/^Not saved yet/)).not.toBeOnTheScreen();
  }

  await act(async () => ways['a link']());
  expect(await answer(question, 'DISCARD')).toBe(question);
  await open();
  if (question) expect(written.map(([label]) => valueOf(label))).toEqual(untouched);
  else expectAll();
  screen.unmount();
});

test.each([
  ['bottom tabs', TabsApp],
  ['the drawer', DrawerApp],
])('with %s, what a link has opened is left whole, and only with an answer', async (_, App) => {
  await openApp(App);
  await act(async () => openScreen({name: 'Orders'}));
  const form = 'listings/brandApprovalForm?vertical=honey&sourceid=SELECTION_INSIGHTS_UI';
  await act(async () => openURL(`ovsellerapp://${form}`));
  await settle();
  fireEvent.changeText(screen.getByLabelText('FSSAI licence number'), '1152');

  const leave = async (button: 'CANCEL' | 'DISCARD') => {
    await settle();
    await act(async () => ways['the arrow']());
    expect(await answer(null, button)).toBe('Discard your changes?');
    return navigationRef.getCurrentRoute()?.name;
  };
  expect(await leave('CANCEL')).toBe('BrandApprovalForm');
  expect(await leave('DISCARD')).toBe('OrdersHome');
  await act(async () => openScreen({name: 'Listings'}));
  expect(navigationRef.getCurrentRoute()?.name).toBe('ListingsSummary');
  screen.unmount();
});

test('the drawer shows the work that the seller would rather not lose', async () => {
  await openApp(DrawerApp);
  const claim = {screen: 'TVGTicketDetails', params: {claimId: 'CLM2612260115'}};
  await act(async () => openScreen({name: 'TVG', params: claim}));
  await settle();
  fireEvent.changeText(screen.getByLabelText('Reply'), 'Half a reply');
  await act(async () => ways['a link']());
  expect(navigationRef.getCurrentRoute()?.name).toBe('Homepage');
  await act(async () => resetNavigation({route: 'Support'}));
  expect(await answer(null, 'CANCEL')).toBe('Discard reply?');
  expect(navigationRef.getCurrentRoute()).toMatchObject({name: claim.screen, params: claim.params});
  expect(screen.getByLabelText('Reply')).toHaveDisplayValue('Half a reply');
  screen.unmount();
});
