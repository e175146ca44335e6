import {type Optional} from '@/runtime/net';

/** The marketplace on which the sale is made. */
export const PartnerContext = {ORVANTA: 'orvanta', KINNABO: 'kinnabo'} as const;
export type PartnerContext = (typeof PartnerContext)[keyof typeof PartnerContext];

/** Products of such verticals are sold on the sibling marketplace alone. */
export const isKinnaboVertical = (vertical?: string | null) => /^kinnabo/i.test(vertical ?? '');

/** How the buyer pays: what the seller reads, and what the calculator is told. */
export const PAYMENT_TYPE_DETAILS = {
  PREPAID: {title: 'Pre-Paid', key: 'prepaid'},
  POSTPAID: {title: 'Cash on Delivery', key: 'postpaid'},
} as const;
export type PaymentType = keyof typeof PAYMENT_TYPE_DETAILS;
export const PAYMENT_TYPES: PaymentType[] = ['PREPAID', 'POSTPAID'];

/** How far the parcel goes. The calculator names its commissions so. */
export const COMMISSION_TYPES = ['Local', 'Zonal', 'National'] as const;
export type CommissionType = (typeof COMMISSION_TYPES)[number];

/** One line of a settlement. */
export type CommissionField = Optional<{
  display_name: string;
  /** In rupees. */
  value: number | string;
  /** A "charge" is for the seller, a "fee" for the marketplace. */
  type: 'charge' | 'fee' | (string & {});
  is_breakup_available: boolean;
  breakup_items: {item_name?: string; item_value?: number | string}[];
}>;

/** What one sale into one zone brings in. */
export type SettlementCommission = Optional<{
  display_name: string;
  /** What reaches the seller's bank, in rupees. */
  settlement_value: number | string;
  fields: CommissionField[];
}>;

export const isFee = ({type}: CommissionField) => type === 'fee';
export const isCharge = ({type}: CommissionField) => type === 'charge';

export const getCommissionCalc = (
  commissions: SettlementCommission[] | null | undefined,
  type: CommissionType,
) => commissions?.find(({display_name}) => display_name === type);

/** What all fees take away, with their names: "(Commission, Fixed & Shipping fees)". */
export function deductionsOf({fields}: SettlementCommission) {
  const fees = (fields ?? []).filter(isFee);
  const names = fees.map(({display_name}) => (display_name ?? '').replace(/fee/i, '').trim());
  const last = names.pop() ?? '';
  return {
    total: fees.reduce((sum, {value}) => sum + (Number(value) || 0), 0),
    names: names.length > 0 ? `(${names.join(', ')} & ${last} fees)` : `(${last} fee)`,
  };
}
