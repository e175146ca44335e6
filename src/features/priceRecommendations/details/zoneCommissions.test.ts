import {type SettlementOfZone} from './requests.types';
import {mapSettlementDataToListingCommissionFormat} from './zoneCommissions';

test('each fee of a zone is shown with the tax on it, and what it is made up of', () => {
  const line = (name: string, value: number) => ({
    name,
    value,
    display_name: name,
    description: `${name} text`,
  });
  const {fields} = mapSettlementDataToListingCommissionFormat({
    tag: 'national',
    order_item_value: 500,
    shipping_charge_to_buyer: 40,
    settlement_value: 406.5,
    mp_fee: {fee_break_up: [line('commission', 100), line('fixed', 10)]},
    taxes: {gst: {tax_break_up: [line('commission', 18)]}, tcs_amount: 5, tds_amount: 0.5},
  } as SettlementOfZone);
  expect(fields?.map(({type, value}) => [type, value])).toEqual([
    ['charge', 500],
    ['charge', 40],
    ['fee', '118.00'],
    ['fee', '10.00'],
    ['fee', 5],
    ['fee', 0.5],
  ]);
  expect(fields?.[2].breakup_items).toEqual([
    {item_name: 'commission text', item_value: '18'},
    {item_name: 'commission', item_value: '100'},
  ]);
});
