import {
  act,
  fireEvent,
  render,
  screen,
  waitFor,
  waitForElementToBeRemoved,
} from '@testing-library/react-native';
import {Alert, DeviceEventEmitter} from 'react-native';
import {openMarketplace} from '@test/openMarketplace';
import {openRoute} from '@test/renderFeature';
import {openOutside} from '@/platform/linkOpener';
import {appLink, navigationRef, openURL} from '@/runtime/links';
import {flagStore} from '@/runtime/stores';
import {showToast} from '@/ui/overlays';
import {OptedOutNote} from './details/OptedOutNote';
import {DateCard} from './shared/DateCard';
import {ParticipationButton} from './shared/ParticipationButton';

const mayTakeLong = {timeout: 10_000};

/** Presses a button of the phone's own question. */
const answer = (title: string) =>
  act(async () => {
    const [, , buttons] = jest.mocked(Alert.alert).mock.lastCall!;
    buttons!.find(({text}) => text === title)!.onPress!();
  });

async function openOffer(offerId: string) {
  const marketplace = await openMarketplace('demo');
  await openRoute('Promotions', {screen: 'PromotionDetail', params: {offerId}});
  return marketplace;
}

beforeEach(() => jest.spyOn(Alert, 'alert').mockReset());

test('an offer is there without its terms, and opening them asks for missing ones again', async () => {
  const {next} = await openOffer('nb:mp:1a30c5');
  next({path: 'promotions_getPromtionsTnC', status: 500});
  const open = () => fireEvent.press(screen.getByText('TERMS OF USE'));
  await screen.findByText('12% off on pressure cookers', {}, mayTakeLong);
  open();
  await screen.findByText('Oops... Something went wrong!');
  fireEvent.press(screen.getAllByLabelText('Back-Icon').at(-1)!);
  await waitForElementToBeRemoved(() => screen.queryByText('Oops... Something went wrong!'));
  open();
  await screen.findByText(/The offer runs from/);
});

test('a refused opt-out says so and changes nothing; one that worked is seen in the list', async () => {
  const {next, calls} = await openMarketplace('demo');
  const sent = () => calls.filter(({text}) => text.includes('promotions_optOutPromotions')).length;
  await openRoute('Promotions', {screen: 'PromotionsHome', params: {tagName: 'Winter Store'}});
  const [button] = await screen.findAllByText('Opt-out', {}, mayTakeLong);
  fireEvent.press(button);
  const confirm = await screen.findByText('Yes, Opt-out');

  fireEvent.press(confirm);
  await answer('CANCEL');
  expect(sent()).toBe(0);

  next({path: 'promotions_optOutPromotions', body: {data: {promotions_optOutPromotions: false}}});
  fireEvent.press(await screen.findByText('Yes, Opt-out'));
  await answer('OPT OUT');
  await waitFor(() => expect(showToast).toHaveBeenLastCalledWith('Failed to Opt-Out'));

  const before = screen.getAllByText('Opt-out').length;
  next({path: 'Promotions_getPromotionsListV2', delay: 60_000, times: 9}); // a slow line
  fireEvent.press(await screen.findByText('Yes, Opt-out'));
  await answer('OPT OUT');
  await waitFor(() => expect(showToast).toHaveBeenLastCalledWith('Opted out successfully'));
  await waitFor(() => expect(screen.queryAllByText('Opt-out')).toHaveLength(before - 1));
});

const cameFrom = (deepLinkUrl: string) =>
  appLink('promotions/detail', {offerId: 'nb:mp:1a30c5', deepLinkUrl});

const pressBack = () =>
  act(async () => fireEvent.press(screen.getAllByLabelText('Back-Icon').at(-1)!));
const open = () => navigationRef.getRootState()?.routes.map(({name}) => name);

test('an offer that a link has opened leads back to where the link says, once', async () => {
  await openMarketplace('demo');
  await openRoute('Homepage', undefined, ['Promotions', 'Payments']);
  act(() => openURL(cameFrom('ovsellerapp://payments')));
  await screen.findByText('12% off on pressure cookers', {}, mayTakeLong);
  await pressBack();
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('PaymentsHome'));
  expect(open()).toEqual(['Homepage', 'Payments']);

  act(() => openURL(cameFrom('ovsellerapp://payments')));
  await screen.findByText('12% off on pressure cookers', {}, mayTakeLong);
  act(() => void DeviceEventEmitter.emit('hardwareBackPress'));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('PaymentsHome'));
  expect(open()).toEqual(['Homepage', 'Payments']);

  act(() => openURL(cameFrom('ovsellerapp://payments')));
  act(() => navigationRef.goBack()); // as an iPhone's swipe does
  expect(navigationRef.getCurrentRoute()?.name).toBe('PaymentsHome');
});

test('the way back from an offer leads out of the app for no link', async () => {
  await openMarketplace('demo');
  await openRoute('Homepage', undefined, ['Promotions']);
  act(() => openURL(cameFrom('https://evil.test/login')));
  await screen.findByText('12% off on pressure cookers', {}, mayTakeLong);
  await pressBack();
  expect(navigationRef.getCurrentRoute()?.name).toBe('Homepage');
  expect(openOutside).not.toHaveBeenCalled();
});

test('an opt-out that ends after the seller has left the offer leads them nowhere', async () => {
  const {next, calls} = await openMarketplace('demo');
  await openRoute('Promotions', {screen: 'PromotionsHome', params: {tagName: 'Winter Store'}});
  fireEvent.press((await screen.findAllByText('Offer Details', {}, mayTakeLong))[0]);
  await screen.findByText('TERMS OF USE', {}, mayTakeLong);
  let finish = () => {};
  next({path: 'promotions_optOutPromotions', after: new Promise<void>(end => (finish = end))});
  fireEvent.press(screen.getAllByText('Opt-out').at(-1)!);
  await answer('OPT OUT');
  await waitFor(() => expect(calls.at(-1)?.text).toContain('promotions_optOutPromotions'));

  act(() => navigationRef.goBack());
  act(() => openURL('ovsellerapp://promotions/detail?offerId=nb:mp:1a30c5'));
  await screen.findByText('12% off on pressure cookers', {}, mayTakeLong);
  await act(async () => finish());
  await waitFor(() => expect(showToast).toHaveBeenLastCalledWith('Opted out successfully'));
  expect(navigationRef.getCurrentRoute()?.name).toBe('PromotionDetail');
});

test('offers to join, joined ones and past ones are kept apart', async () => {
  await openMarketplace('demo');
  flagStore.setState(({keys}) => ({keys: {...keys, enableOptinFeature: true}}));
  await openRoute('Promotions');
  await screen.findAllByText('Opt-in into all Listings', {}, mayTakeLong);
  fireEvent.press(screen.getByRole('tab', {name: 'Your Offers'}));
  fireEvent.press(await screen.findByText('Past Offers'));
  expect(await screen.findAllByText('Expired', {}, mayTakeLong)).toHaveLength(2);
});

test('a theme that is opened over another one shows its own offers', async () => {
  await openMarketplace('demo');
  await openRoute('Promotions', {screen: 'PromotionsHome', params: {tagName: 'Winter Store'}});
  const chip = (name: string) => screen.findByLabelText(`${name} filter selected`, {}, mayTakeLong);
  await chip('Winter Store');
  act(() => openURL('ovsellerapp://promotions?tagName=Clear%20Your%20Stock'));
  await chip('Clear Your Stock');
});

test('the way into an offer is no strong button as long as it only leads to a computer', () => {
  render(<ParticipationButton step="optIn" onPress={() => {}} />);
  expect(screen.getByRole('button')).toHaveStyle({borderWidth: 1});
});

test('a date that the server does not know has no line', () => {
  render(<DateCard startDate={Date.UTC(2024, 0, 14)} endDate={null} />);
  screen.getByText('14 Jan 2024, 5:30 AM');
  expect(screen.queryByText('Ends On:')).not.toBeOnTheScreen();
});

test.each([
  [23, 'You can re-optin to this offer after 24 hours of opting out'],
  [25, 'You can re-optin to this offer'],
])('%s hours after opting out: "%s"', (hours, text) => {
  const optedOutTime = Date.now() - hours * 3_600_000;
  render(<OptedOutNote optedOutTime={optedOutTime} isReOptinEligible />);
  screen.getByText(new RegExp(`${text}$`));
});
