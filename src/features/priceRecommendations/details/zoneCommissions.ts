import {type SettlementCommission} from '@/kits/settlement';
import {type SettlementOfZone} from './requests.types';

const line = (
  type: 'charge' | 'fee',
  display_name: string,
  value?: number | null,
  description = display_name,
) => ({type, display_name, description, value, is_breakup_available: false});

/** What one zone's sale is made up of: each fee with the tax on it. */
export const mapSettlementDataToListingCommissionFormat = ({
  tag,
  settlement_value,
  order_item_value,
  shipping_charge_to_buyer,
  mp_fee,
  taxes,
}: SettlementOfZone): SettlementCommission => ({
  display_name: tag,
  settlement_value,
  fields: [
    line('charge', 'Selling Price', order_item_value, 'Price at which you want to sell this item'),
    line('charge', 'Shipping charge to buyer', shipping_charge_to_buyer, 'Subsidised shipping'),
    ...(mp_fee?.fee_break_up ?? []).map(({name, display_name, description, value}) => {
      const tax = taxes?.gst?.tax_break_up?.find(entry => entry.name === name);
      return {
        type: 'fee',
        display_name,
        description,
        value: ((value ?? 0) + (tax?.value ?? 0)).toFixed(2),
        is_breakup_available: true,
        breakup_items: [
          {item_name: tax?.description ?? '', item_value: String(tax?.value ?? 0)},
          {item_name: display_name ?? '', item_value: String(value ?? 0)},
        ],
      };
    }),
    line('fee', 'TCS', taxes?.tcs_amount),
    line('fee', 'TDS', taxes?.tds_amount),
  ],
});
