import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Alert} from 'react-native';
import {openMarketplace} from '@test/openMarketplace';
import {press} from '@test/press';
import {goTo, openRoute} from '@test/renderFeature';
import {resetForm} from '@test/resetForm';
import {type AdGroup} from '@/kits/ads';
import {navigationRef} from '@/runtime/links';
import {handleLogin} from '@/runtime/session';
import {resetAllUserStores} from '@/runtime/storage';
import {getSellerData} from '@/runtime/stores';
import {draftActions, getDraft} from '../wizard/draftStore';
import {fetchGroupByAdGroups} from './requests';

const current = () => navigationRef.getCurrentRoute()?.name;

/** Picks two kinds of product, over the campaigns. */
async function pickListings() {
  const marketplace = await openMarketplace('demo');
  const onSubmit = jest.fn<void, [AdGroup[]]>();
  await openRoute('PLA', {screen: 'PLACampaignList'});
  await screen.findByText('Winter Bestsellers');
  await goTo('PLA', {screen: 'PLASelectListings', params: {onSubmit}});
  await press('Steel Lunch Box (3 Tiers)');
  await press('Steel Lunch Box (2 Tiers)');
  return {marketplace, onSubmit};
}

test('nothing is confirmed while the listings are unknown, and then only once', async () => {
  const {marketplace, onSubmit} = await pickListings();
  marketplace.next({path: 'pla/listings/search', status: 500, body: {message: 'Busy'}});
  await press('REVIEW');
  await screen.findByText('Busy');
  fireEvent.press(screen.getByText('CONFIRM'));
  expect(onSubmit).not.toHaveBeenCalled();

  // A reply without listings is no word of them being gone.
  marketplace.next({path: 'pla/listings/search', body: {}});
  await press('RETRY');
  await screen.findByText('Something went wrong');
  screen.getByText('2 Selected');

  await press('RETRY');
  fireEvent.press((await screen.findAllByText('REMOVE'))[0]);
  const confirm = await screen.findByText('CONFIRM');
  act(() => {
    fireEvent.press(confirm);
    fireEvent.press(confirm);
  });
  expect(onSubmit.mock.calls).toMatchObject([[[{name: 'Lunch box', listingIds: [/LNB/]}]]]);
  expect(current()).toBe('PLACampaignList');
});

test('picked listings are asked about; after the end of a session they are picked still', async () => {
  await pickListings();
  const question = jest.spyOn(Alert, 'alert');
  act(() => navigationRef.goBack());
  expect(question.mock.lastCall?.[0]).toBe('Discard your changes?');
  expect(current()).toBe('PLASelectListings');
  const seller = getSellerData()!;
  screen.unmount();
  act(() => resetAllUserStores());
  handleLogin({seller, sessionID: 'S1.2', accountID: 'A1'});
  const params = {onSubmit: jest.fn()};
  await openRoute('PLA', {screen: 'PLASelectListings', params});
  await screen.findByText('2 Selected');

  // Another campaign begins with what was recommended for it.
  screen.unmount();
  const recommended = {...params, preSelectedListingIds: ['LSTLNB3ERT5FO14S1']};
  await openRoute('PLA', {screen: 'PLASelectListings', params: recommended});
  await screen.findByText('1 Selected');
});

test('what a campaign has got since stays in it; only the own picks come back, seen as unsaved', async () => {
  await openMarketplace('demo');
  const open = async (...preSelectedListingIds: string[]) => {
    const params = {campaignId: 'C1', preSelectedListingIds, onSubmit: jest.fn()};
    await openRoute('PLA', {screen: 'PLASelectListings', params});
    await screen.findByText('Steel Lunch Box (3 Tiers)');
  };
  await open('L1', 'L2');
  await press('Steel Lunch Box (3 Tiers)');
  screen.getByText('3 Selected');
  screen.unmount();

  await open('L1', 'L2', 'L3', 'L4');
  screen.getByText('5 Selected');
  await resetForm();
  screen.getByText('4 Selected');
  expect(screen.queryByText(/^Not saved yet/)).not.toBeOnTheScreen();
});

test('picks are told with their own date, until they are taken back by hand', async () => {
  await openMarketplace('demo');
  const open = async () => {
    const params = {preSelectedListingIds: ['L1'], onSubmit: jest.fn()};
    await openRoute('PLA', {screen: 'PLASelectListings', params});
    await screen.findByText('Steel Lunch Box (3 Tiers)');
  };
  const openLater = async () => {
    screen.unmount();
    await jest.advanceTimersByTimeAsync(120_000);
    await open();
    return screen.getByText(/^Not saved yet/).props.children.match(/\d+:.*/)[0] as string;
  };
  await open();
  await press('Steel Lunch Box (3 Tiers)');
  const time = await openLater();
  expect(await openLater()).toBe(time);
  await press('Steel Lunch Box (3 Tiers)');
  expect(screen.queryByText(/^Not saved yet/)).not.toBeOnTheScreen();
});

test('the same text searched again is asked again', async () => {
  const {marketplace} = await pickListings();
  fireEvent.press(screen.getByLabelText('Show Listings Search'));
  const field = screen.getByPlaceholderText(/Enter Product title/);
  fireEvent.changeText(field, 'no such thing');
  fireEvent(field, 'submitEditing');
  const searches = () => marketplace.calls.filter(({text}) => text.includes('no such thing'));
  await waitFor(() => expect(searches()).toHaveLength(1));
  fireEvent(field, 'submitEditing');
  await waitFor(() => expect(searches()).toHaveLength(2));
  screen.getByText('2 Selected');
});

test('the next seller on the phone finds nothing selected', async () => {
  await pickListings();
  screen.getByText('2 Selected');
  draftActions.beginNew();
  act(() => resetAllUserStores());
  expect(screen.queryByText(/Selected/)).not.toBeOnTheScreen();
  expect(getDraft()).toBeNull();
});

test('85 listings are grouped in three calls, and each kind of product is one ad group', async () => {
  const marketplace = await openMarketplace('demo');
  const ids = Array.from({length: 85}, (_, index) => `L${index}`);
  const batches = [
    [{commodityId: 701, name: 'Boxes', listingIds: ['L1']}],
    [{commodityId: 702, name: 'Jars', listingIds: ['L41']}],
    [{commodityId: '701', name: 'Boxes', listingIds: ['L81']}],
  ];
  batches.forEach(groups => marketplace.next({path: 'group/listings', body: {groups}}));
  const {data} = await fetchGroupByAdGroups(ids, 'C1');
  expect(data?.groups).toMatchObject([{listingIds: ['L1', 'L81']}, {listingIds: ['L41']}]);
  expect(marketplace.calls.map(({text}) => JSON.parse(text).length)).toEqual([40, 40, 5]);
});
