import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Alert} from 'react-native';
import {moment} from '@test/moment';
import {openMarketplace} from '@test/openMarketplace';
import {goTo, openRoute} from '@test/renderFeature';
import {type Shipment} from '@/runtime/graphql/inputs.types';
import {openURL} from '@/runtime/links';
import {flagStore, getDCSConfig} from '@/runtime/stores';
import {showToast} from '@/ui/overlays';

const toast = jest.mocked(showToast);
beforeEach(() => toast.mockClear());

const phone = 'SH7001';
const medicine = 'SH7002';

const openLabel = (shipmentID: string) =>
  openRoute('Orders', {screen: 'InvoiceDetails', params: {shipmentID}});

const type = (label: string, text: string, at = 0) =>
  fireEvent.changeText(screen.getAllByLabelText(label)[at], text);
const valueOf = (label: string) => screen.getByLabelText(label).props.value;
const button = (name: string) => screen.findByRole('button', {name, busy: false});
async function press(name: string) {
  const found = await button(name);
  await act(async () => fireEvent.press(found));
}

test('on a slow line typed measures stay, and the label waits for what it must declare', async () => {
  const marketplace = await openMarketplace('demo');
  let arrive = () => {};
  const after = new Promise<void>(resolve => (arrive = resolve));
  marketplace.next({path: 'orders_getShipmentDetails', after});
  marketplace.next({path: 'tkr_getPharmaOtcDetails', after});
  await openLabel(medicine);
  await screen.findByText('Step 1/1');
  type('Length (in cms)', '30');
  expect(screen.getByRole('button', {name: 'Create Label'})).toBeBusy();

  arrive();
  await button('Next');
  screen.getByText('Step 1/2');
  expect([valueOf('Length (in cms)'), valueOf('Breadth (in cms)')]).toEqual(['30', '']);
});

test('without its medicines or its package nothing is packed; what was typed outlives the retry and a way back', async () => {
  const marketplace = await openMarketplace('demo');
  const question = jest.spyOn(Alert, 'alert').mockImplementation();
  const typed = moment();
  marketplace.next({path: 'tkr_getPharmaOtcDetails', status: 500, after: typed.comes});
  await openRoute('Orders');
  await goTo('Orders', {screen: 'InvoiceDetails', params: {shipmentID: medicine}});
  await screen.findByText('Step 1/1');
  type('Length (in cms)', '30');
  await act(async () => typed.come());
  fireEvent.press(await screen.findByText('RETRY'));
  await button('Next');
  await act(async () => fireEvent.press(screen.getByLabelText('Back-Icon')));
  const [, , answers] = question.mock.lastCall!;
  await act(async () => answers?.[0].onPress?.());
  expect(valueOf('Length (in cms)')).toBe('30');
  await act(async () => openURL('ovsellerapp://orders'));
  expect(question).toHaveBeenCalledTimes(2);
});

test('a medicine is declared package by package, in whole pieces', async () => {
  const {calls} = await openMarketplace('demo');
  const expiry = `${new Date().getFullYear() + 2}-06-30`;
  await openLabel(medicine);
  await press('Next');
  type('Batch Number', 'B-1');
  act(() => screen.UNSAFE_getByProps({type: 'date'}).props.onChange(new Date(expiry)));
  type('Quantity', '1.5');
  await press('Add Another Package');
  type('Batch Number', 'B 2, B 3', 1);
  screen.getByText('Enter a valid Batch Number');
  fireEvent.press(screen.getByLabelText('Remove package 2'));
  await press('Add Another Package');
  expect(screen.queryByText('Enter a valid Batch Number')).not.toBeOnTheScreen();
  type('Quantity', '2', 1);
  screen.getByText("'Please enter the correct quantity");
  type('Quantity', '1', 1);
  // The phone ends the app.
  screen.unmount();
  await openLabel(medicine);
  await press('Next');
  screen.getByLabelText(`Expiry Date, ${expiry}`);
  fireEvent.press(await button('Create Label'));

  await waitFor(() => expect(toast).toHaveBeenCalledWith('Invoice created successfully'));
  const packing = calls.findLast(({text}) => text.includes('tkr_packOrdersV3'));
  const {variables} = JSON.parse(packing!.text) as {variables: {shipments: Shipment[]}};
  expect(variables.shipments).toEqual([
    {
      id: medicine,
      dimensions: [
        {length: 12, breadth: 8, height: 4, weight: 0.12, external_sub_shipment_id: 'SH7002-1'},
      ],
      ignore_warning: false,
      invoice: {items: [{quantity: 2, order_item_id: 'OI43100021'}]},
      otc_compliance_items: ['B-1', ''].map(batch_number => ({
        order_item_id: 'OI43100021',
        otc_compliance_values: {
          batch_number,
          manufacturer_name: '',
          expiry_date: batch_number ? expiry : null,
          quantity: 1,
        },
      })),
      serialized_items: [{order_item_id: 'OI43100021', serial_numbers: []}],
    },
  ]);
  expect(await button('Label Created')).toBeDisabled();
});

test('what was typed and taken back is nothing to discard', async () => {
  await openMarketplace('demo');
  const question = jest.spyOn(Alert, 'alert').mockImplementation();
  question.mockClear();
  await openRoute('Orders');
  await goTo('Orders', {screen: 'InvoiceDetails', params: {shipmentID: medicine}});
  await button('Next');
  type('Length (in cms)', '120');
  type('Length (in cms)', '12');
  await press('Next');
  type('Batch Number', 'B');
  type('Batch Number', '');
  await act(async () => fireEvent.press(screen.getByLabelText('Back-Icon')));
  expect(question).not.toHaveBeenCalled();
  await screen.findByText(/^\d+ Orders$/);
});

function checkSizes() {
  const keys = {...getDCSConfig(), enableVellocValidationForMobile: true};
  act(() => flagStore.setState({keys}));
}

test('the usual size passes the check as it stands; what could not be packed can be tried again', async () => {
  const marketplace = await openMarketplace('demo');
  checkSizes();
  await openLabel(medicine);
  await press('Next');
  await screen.findByText('Step 2/2');
  type('Batch Number', 'B-1');
  type('Quantity', '2');
  marketplace.next({path: 'tkr_packOrdersV3', status: 500, body: {}});
  await press('Create Label');
  await waitFor(() => expect(toast).toHaveBeenCalled());
  expect(toast).not.toHaveBeenCalledWith('Invoice created successfully');
  await press('Create Label');
  await waitFor(() => expect(toast).toHaveBeenLastCalledWith('Invoice created successfully'));
});

test('a package leaves only in a size that passes the check', async () => {
  const marketplace = await openMarketplace('demo');
  checkSizes();
  await openLabel(phone);
  await screen.findByText('Step 1/1');
  type('Length (in cms)', '18');
  type('Breadth (in cms)', '10');
  type('Height (in cms)', '6');
  type('Weight (in kgs)', '4');
  type('IMEI 1 for Vega One 5G Phone (128 GB, Blue)', '356938035643809');

  marketplace.next({path: 'tkr_vellocValidation', status: 500});
  fireEvent.press(await button('Create Label'));
  await waitFor(() => expect(toast).toHaveBeenCalledWith('Something went wrong!'));

  fireEvent.press(await button('Create Label'));
  const refusal = /^The weight is too high/;
  await screen.findByText(refusal);
  expect(await button('Create Label')).toBeDisabled();

  type('Weight (in kgs)', '0.5');
  expect(screen.queryByText(refusal)).not.toBeOnTheScreen();
  fireEvent.press(await button('Create Label'));
  await waitFor(() => expect(toast).toHaveBeenLastCalledWith('Invoice created successfully'));
});
