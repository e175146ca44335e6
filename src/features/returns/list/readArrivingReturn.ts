import {type ReturnItem} from '@/kits/returns';
import {capitalizeSnakeCase, formatMoment} from '@/ui/format';
import {type ArrivingReturn} from './requests.types';

/** By the way in which the buyer will have it. */
const requestTypes: Readonly<Record<string, string | undefined>> = {
  refund_expect: 'Refund',
  refund_dnt_expect: 'Refund',
  wait_refund: 'Refund',
  exchange_expect: 'Exchange',
  exchange_dnt_expect: 'Exchange',
  wait_exchange: 'Exchange',
  replace_expect: 'Replacement',
  replace_dnt_expect: 'Replacement',
  wait_replace: 'Replacement',
};

const returnTypes: Readonly<Record<string, string | undefined>> = {
  courier_return: 'Courier Return',
  customer_return: 'Customer Return',
};

const displayed = (date?: string | null) => formatMoment(date) || '-';

/** The server tells these returns in codes. */
export const readArrivingReturn = (row: ArrivingReturn): ReturnItem => ({
  ...row,
  requested_date_display: displayed(row.requested_date),
  return_reason: capitalizeSnakeCase(row.return_reason ?? ''),
  return_type: returnTypes[row.return_type ?? ''] ?? '-',
  request_type: requestTypes[row.return_actions ?? ''] ?? '-',
  order: {...row.order, delivered_date_display: displayed(row.order?.delivered_date)},
});
