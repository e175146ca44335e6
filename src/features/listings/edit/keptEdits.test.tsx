import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {openMarketplace} from '@test/openMarketplace';
import {openRoute} from '@test/renderFeature';
import {resetForm} from '@test/resetForm';
import {dataOf} from '@/runtime/net';
import {showToast} from '@/ui/overlays';
import {fetchFormSchema} from './requests';
import {type ListingChange, submitForm} from './submitForm';

const listingID = 'LSTLNBR9W9K7AB8S1';

const toast = jest.mocked(showToast);

const sentBy = ({calls}: Awaited<ReturnType<typeof openMarketplace>>) => {
  const edits = calls.filter(({method, path}) => method === 'POST' && path.includes('/edit/form/'));
  return (JSON.parse(edits.at(-1)!.text) as ListingChange).attributesResponse;
};

/** Types into one field of a listing's form; then the phone ends the app. */
async function writeHalf(params: object, label: string, text: string) {
  await openRoute('Listings', {screen: 'EditListing', params: {listingID, ...params}});
  fireEvent.changeText((await screen.findAllByLabelText(label))[0], text);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  screen.unmount();
}

test('with a new stock goes nothing that was half-written elsewhere in the form', async () => {
  const marketplace = await openMarketplace('demo');
  await writeHalf({formType: 'FULFILMENT'}, 'Hours to pack', '37');
  const stock = {listingID, formType: 'FULFILMENT', isStock: true};
  await openRoute('Listings', {screen: 'EditListing', params: stock});
  fireEvent.changeText(await screen.findByLabelText('Stock'), '55');
  expect(screen.queryByLabelText('Hours to pack')).not.toBeOnTheScreen();
  fireEvent.press(screen.getByLabelText('Save'));
  await waitFor(() => expect(showToast).toHaveBeenCalledWith('Stock Edit Successful'));
  expect(sentBy(marketplace).map(({key}) => key)).toEqual(['stock_size']);
});

const measure = (value: string) => ({value, qualifier: null});
const sides = {length: measure('44'), breadth: measure('33'), height: measure('22')};

const priceOf = (value: string) => ({
  attributesResponse: [{key: 'orvanta_selling_price', serverData: {}, data: [{value}]}],
});

async function setElsewhere(set: Partial<ListingChange>) {
  const {serverData} = dataOf(await fetchFormSchema('PRICING', listingID));
  const all = {serverData, ignoreWarnings: true, packages: [], singleAttributeUpdate: true};
  await submitForm({listingID, formType: 'PRICING'}, {...all, ...set} as ListingChange);
}

test.each<[string, object, Partial<ListingChange>, string]>([
  ['Your selling price', {formType: 'PRICING', isPrice: true}, priceOf('337'), '337'],
  [
    'Length',
    {formType: 'FULFILMENT'},
    {attributesResponse: [], packages: [{...sides, weight: measure('5')}]},
    '44',
  ],
])('“%s” that was never sent gives way to what was set since', async (label, form, set, newer) => {
  await openMarketplace('demo');
  await writeHalf(form, label, '21');
  await setElsewhere(set);
  await openRoute('Listings', {screen: 'EditListing', params: {listingID, ...form}});
  expect(await screen.findByLabelText(label)).toHaveDisplayValue(newer);
});

test.each([
  ['was saved', {}, 'Price Edit Successful'],
  ['was saved without an answer', {lose: 'answer'}, expect.stringMatching(/^No clear answer came/)],
] as const)('what is typed after a price %s outlives the app', async (_, fate, told) => {
  const marketplace = await openMarketplace('demo');
  const params = {listingID, formType: 'PRICING', isPrice: true};
  const field = () => screen.findByLabelText('Your selling price');
  await openRoute('Listings', {screen: 'EditListing', params});
  fireEvent.changeText(await field(), '337');
  marketplace.next({path: 'POST /listings/edit/form/PRICING', ...fate});
  // No look at the form comes through, neither.
  marketplace.next({path: `PRICING/listingCard/${listingID}`, lose: 'call', times: 4});
  fireEvent.press(screen.getByLabelText('Save'));
  await waitFor(() => expect(toast.mock.lastCall?.[0]).toEqual(told), {timeout: 9000});
  fireEvent.changeText(await field(), '338');
  await act(() => jest.advanceTimersByTimeAsync(6000));
  screen.unmount();
  await openRoute('Listings', {screen: 'EditListing', params});
  expect(await field()).toHaveDisplayValue('338');

  await setElsewhere(priceOf('339'));
  marketplace.next({path: `PRICING/listingCard/${listingID}`, status: 500});
  await resetForm();
  fireEvent.press(await screen.findByText('RETRY'));
  await waitFor(async () => expect(await field()).toHaveDisplayValue('339'));
});
