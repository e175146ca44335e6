import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {type phone as PhoneWithEars} from '@/platform/__mocks__/speech';
import {whileChanging} from '@/runtime/renewal';
import {openMarketplace} from '@test/openMarketplace';
import {openRoute} from '@test/renderFeature';

const {phone} = jest.requireMock<{phone: typeof PhoneWithEars}>('@/platform/speech');

async function openSearch() {
  const marketplace = await openMarketplace('demo');
  await openRoute('Listings', {screen: 'ListingsHomeSearch'});
  const searched = () =>
    marketplace.calls
      .filter(({path}) => path === '/listings/search')
      .map(({text}) => JSON.parse(text))
      .map(({status, searchText}) => `${status} ${searchText}`);
  return {marketplace, searched};
}

const speak = async () => fireEvent.press(await screen.findByLabelText('Initiate Voice Search'));

test('a spoken term searches the status in front, and is there to be used again', async () => {
  const {searched} = await openSearch();
  await speak();
  act(() => phone.listener?.onText('saree'));
  await waitFor(() => expect(searched()).toEqual(['ACTIVE saree']));
  fireEvent.press(await screen.findByLabelText('Clear'));
  await screen.findByLabelText('Remove saree');
});

test('a refused microphone is told, and can be tried again', async () => {
  await openSearch();
  await speak();
  act(() => phone.listener?.onStart());
  screen.getByLabelText('Stop listening');
  act(() => phone.listener?.onEnd('refused'));
  await screen.findByText('Please allow the microphone to search by voice.');
  await speak();
});

test('a phone that cannot listen shows no microphone', async () => {
  phone.canListen = false;
  await openSearch();
  await screen.findByText('CREATE NEW LISTING');
  expect(screen.queryByLabelText('Initiate Voice Search')).not.toBeOnTheScreen();
  phone.canListen = true;
});

test('a search whose statuses fail says so, and finds them when tried again', async () => {
  const {marketplace} = await openSearch();
  marketplace.next({path: '/listings/metadata', status: 500, times: 1});
  await openRoute('Listings', {screen: 'ListingsHomeSearch'});
  const field = screen.getByPlaceholderText('Enter Product title / SKU / OSN');
  fireEvent.changeText(field, 'saree');
  fireEvent(field, 'submitEditing');
  fireEvent.press(await screen.findByText('RETRY'));
  await screen.findByText('Chanderi Saree (Maroon)');
});

test('when the status in front is gone the first one takes its place', async () => {
  const {marketplace} = await openSearch();
  const field = screen.getByPlaceholderText('Enter Product title / SKU / OSN');
  fireEvent.changeText(field, 'saree');
  fireEvent(field, 'submitEditing');
  fireEvent.press(await screen.findByRole('tab', {name: 'Archived'}));
  const cards = [{key: 'ACTIVE', title: 'Active'}];
  marketplace.next({path: '/listings/metadata', body: {cards}});
  await act(() => whileChanging(['listings'], async () => {}));
  await waitFor(() => expect(screen.getAllByRole('tab')).toHaveLength(1));
  await screen.findByText('Chanderi Saree (Maroon)');
});

test('the same search made again asks anew where it is in view, with the filters as they are', async () => {
  const {marketplace} = await openSearch();
  const field = screen.getByPlaceholderText('Enter Product title / SKU / OSN');
  fireEvent.changeText(field, 'saree');
  fireEvent(field, 'submitEditing');
  fireEvent.press(await screen.findByText('Out of stock'));
  const filters = () =>
    marketplace.calls
      .filter(({path}) => path === '/listings/search')
      .map(({text}) => JSON.parse(text).searchFilter);
  const outOfStock = {actual_stock_size: {from: 0, to: 0}};
  await waitFor(() => expect(filters()).toEqual([{}, outOfStock]));
  fireEvent.press(screen.getByRole('tab', {name: 'Archived'}));
  await waitFor(() => expect(filters()).toEqual([{}, outOfStock, {}]));
  fireEvent.press(screen.getByRole('tab', {name: 'Active'}));
  fireEvent(field, 'submitEditing');
  await waitFor(() => expect(filters()).toEqual([{}, outOfStock, {}, outOfStock]));
});
