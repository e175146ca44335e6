import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {rupees} from '@/ui/format';
import {openMarketplace} from '@test/openMarketplace';
import {openRoute} from '@test/renderFeature';
import {type ListingRecord} from '@/kits/listings';
import {type ListingsScreens} from '@/routes';
import {MakeRequest} from '@/runtime/net';
import {showToast, ToastType} from '@/ui/overlays';
import {type ListingChange} from './submitForm';

const toast = jest.mocked(showToast);
beforeEach(() => toast.mockClear());

/** The form of the shop's second listing, which leaves in two packages. */
async function openForm(params: Partial<ListingsScreens['EditListing']>) {
  const marketplace = await openMarketplace('demo');
  const {data} = await MakeRequest<{data: ListingRecord[]}>({
    method: 'post',
    changes: 'nothing',
    path: '/listings/search',
    body: {status: 'ACTIVE', pageNo: 0, pageSize: 2},
  });
  const listingID = data!.data[1].key!;
  await openRoute('Listings', {screen: 'EditListing', params: {listingID, ...params}});
  const changes = () =>
    marketplace.calls
      .filter(({method, path}) => method === 'POST' && path.includes('/edit/form/'))
      .map(({text}) => JSON.parse(text) as ListingChange);
  return {marketplace, changes};
}

const save = () => fireEvent.press(screen.getByLabelText('Save'));
const type = (before: string, text: string) =>
  fireEvent.changeText(screen.getByDisplayValue(before), text);

test('a price is checked, sent with its unit, and the form shows what the server then holds', async () => {
  const {changes} = await openForm({formType: 'PRICING', isPrice: true});
  await screen.findByText('Edit Price');
  await screen.findByText('Your selling price');
  save();
  await waitFor(() => expect(screen.queryByLabelText('Please wait')).not.toBeOnTheScreen());
  expect(changes()).toEqual([]);

  const [price] = screen.getAllByDisplayValue(/^\d{2,}$/);
  const before = price.props.value as string;
  type(before, '');
  screen.getByText('This field is mandatory');
  save();
  await waitFor(() => expect(toast).toHaveBeenCalledWith('Form submission failed', ToastType.LONG));
  expect(changes()).toEqual([]);

  fireEvent.changeText(screen.getAllByDisplayValue('')[0], '99999');
  expect(screen.queryByText('Errors present in the form')).not.toBeOnTheScreen();
  save();
  const problem = await screen.findAllByText('Your selling price must not be above the MRP');
  expect(problem).toHaveLength(2);
  screen.getByDisplayValue('99999');

  type('99999', '222');
  save();
  await waitFor(() => expect(toast).toHaveBeenLastCalledWith('Price Edit Successful'));
  expect(changes().at(-1)).toMatchObject({
    attributesResponse: [
      {
        key: 'orvanta_selling_price',
        serverData: {source: 'listing'},
        data: [{value: '222', qualifier: 'INR'}],
      },
    ],
    packages: [],
    ignoreWarnings: true,
    singleAttributeUpdate: true,
  });
  await waitFor(() => expect(screen.queryByLabelText('Please wait')).not.toBeOnTheScreen());
  save();
  await waitFor(() => expect(screen.queryByLabelText('Please wait')).not.toBeOnTheScreen());
  expect(changes()).toHaveLength(2);
});

test('once a price is saved nobody waits: what is typed on stays, and a look that fails says nothing', async () => {
  const {marketplace} = await openForm({formType: 'PRICING', isPrice: true});
  const savesAndTypesOn = async (price: string, next: string, answer: object) => {
    fireEvent.changeText(screen.getByLabelText('Your selling price'), price);
    marketplace.next({path: marketplace.calls.at(-1)!.path, delay: 5000, ...answer});
    toast.mockClear();
    save();
    await waitFor(() => expect(toast).toHaveBeenCalledWith('Price Edit Successful'));
    expect(screen.queryByLabelText('Please wait')).not.toBeOnTheScreen();
    expect(screen.getByLabelText('Your selling price')).toHaveDisplayValue(price);
    fireEvent.changeText(screen.getByLabelText('Your selling price'), next);
    await act(() => jest.advanceTimersByTimeAsync(6000));
    expect(screen.getByLabelText('Your selling price')).toHaveDisplayValue(next);
  };
  await screen.findByText('Your selling price');
  await savesAndTypesOn('222', '223', {});
  await savesAndTypesOn('224', '225', {status: 500});
  expect(screen.queryByText('RETRY')).not.toBeOnTheScreen();
  expect(screen.queryByText('Could not refresh.')).not.toBeOnTheScreen();
});

test('what a sale brings in follows the price: as it is typed, and once it is saved', async () => {
  await openForm({formType: 'PRICING', isPrice: true});
  fireEvent.press(await screen.findByLabelText('What you earn at this price'));
  const [price] = screen.getAllByDisplayValue(/^\d{2,}$/);
  await screen.findByText(rupees(price.props.value as string));
  type(price.props.value as string, '222');
  await screen.findByText('₹222');
  save();
  await waitFor(() => expect(toast).toHaveBeenCalledWith('Price Edit Successful'));
  // As long as the card waits for a pause in the typing.
  await act(() => jest.advanceTimersByTimeAsync(600));
  await screen.findByText('₹222');
});

test('a package that is added after one was removed is empty, and what shows is sent', async () => {
  const {changes} = await openForm({formType: 'FULFILMENT'});
  fireEvent.press(await screen.findByText('Remove Package Details 2'));
  fireEvent.press(screen.getByText('Add Another Package Details'));
  const lengths = () => screen.getAllByLabelText('Length').map(({props}) => props.value as string);
  expect(lengths()[1]).toBe('');
  expect(screen.getByRole('button', {name: 'Add Another Package Details'})).toBeDisabled();

  for (const side of ['Length', 'Breadth', 'Height', 'Weight']) {
    fireEvent.changeText(screen.getAllByLabelText(side)[1], '7');
  }
  save();
  await waitFor(() => expect(toast).toHaveBeenCalledWith('Form successfully submitted'));
  const [{attributesResponse, packages}] = changes();
  expect(attributesResponse).toEqual([]);
  expect(packages).toHaveLength(2);
  expect(packages[1]).toMatchObject({length: {value: '7'}, weight: {value: '7', qualifier: 'KG'}});
  await screen.findByText('Remove Package Details 2');
  expect(lengths()[1]).toBe('7');
});

test('a package that was emptied is not sent, and each of its fields says what is missing', async () => {
  const {changes} = await openForm({formType: 'FULFILMENT'});
  const message = 'This field is mandatory';
  fireEvent.changeText((await screen.findAllByLabelText('Length'))[0], '');
  screen.getByText(message);
  for (const side of ['Breadth', 'Height', 'Weight']) {
    fireEvent.changeText(screen.getAllByLabelText(side)[0], '');
  }
  save();
  await screen.findByText('Errors present in the form');
  expect(screen.getAllByText(message)).toHaveLength(4);
  expect(changes()).toEqual([]);
});

test('a save without an answer keeps what was typed, and finds no fault with it', async () => {
  const {marketplace} = await openForm({formType: 'FULFILMENT'});
  const noConnection = 'No connection. Please check your network and try again.';
  marketplace.next({path: '/edit/form/FULFILMENT', lose: 'call'});
  fireEvent.changeText(await screen.findByLabelText('Hours to pack'), '37');
  save();
  await waitFor(() => expect(toast).toHaveBeenCalledWith(noConnection, ToastType.LONG));
  expect(screen.queryByText('Errors present in the form')).not.toBeOnTheScreen();
  save();
  await waitFor(() => expect(toast).toHaveBeenLastCalledWith('Form successfully submitted'));
  screen.getByDisplayValue('37');
});

test('a failed activation shows what is missing, until a save is refused for another reason', async () => {
  const message = 'Please add stock before you activate the listing';
  const attributes = [{key: 'actual_stock_size', errors: [{message}]}];
  const {marketplace} = await openForm({error: {errors: [{message}], attributes}});
  // On top, and at the field that shows the stock.
  expect(await screen.findAllByText(message)).toHaveLength(2);
  expect(toast).toHaveBeenCalledWith('Form submission failed');

  marketplace.next({path: '/edit/form/', status: 400, body: {errors: [{message: 'Try later'}]}});
  fireEvent.changeText(screen.getByLabelText('Hours to pack'), '36');
  save();
  await screen.findByText('Try later');
  expect(screen.queryByText(message)).not.toBeOnTheScreen();
});

test('the form of a listing that is gone says so; ids stay in their segment', async () => {
  const {marketplace} = await openForm({formType: '../x', listingID: '../y'});
  await screen.findByText('This listing is no longer there.');
  expect(marketplace.calls.at(-1)?.path).toBe('/listings/edit/form/..%2Fx/listingCard/..%2Fy');
});
