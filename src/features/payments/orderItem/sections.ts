import {type ReplyOf} from '@/runtime/graphql';
import {type GET_BREAKUP} from './requests';

export type Breakup = NonNullable<ReplyOf<typeof GET_BREAKUP>['payments_getTransactionsBreakUp']>;
type Part<Name extends keyof Breakup> = NonNullable<Breakup[Name]>;

export interface BreakupRow {
  label: string;
  value: number;
  infoMessage?: string;
}

/** An amount with those that it is made of. */
export interface BreakupSection {
  sectionName: string;
  amount: number | null | undefined;
  subSections: BreakupRow[];
}

const section = (
  sectionName: string,
  amount: number | null | undefined,
  ...subSections: BreakupRow[]
): BreakupSection => ({sectionName, amount, subSections});

const row = (
  label: string,
  value: number | null | undefined,
  infoMessage?: string,
): BreakupRow => ({label, value: value ?? 0, infoMessage});

export const MY_SHARE = 'My Share';

export const normalizeOrderItemData = ({
  sale_amount,
  total_offer,
  my_share,
}: Part<'order_item_value'>): BreakupSection[] => [
  section(
    'Sale Amount',
    sale_amount?.net_amount,
    row('Item Revenue', sale_amount?.item_revenue),
    row('Customer Paid Shipping Revenue', sale_amount?.customer_paid_shipping_revenue),
  ),
  ...(
    [
      ['Total Offer', total_offer],
      [MY_SHARE, my_share],
    ] as const
  ).map(([name, offer]) =>
    section(
      name,
      offer?.net_amount,
      row('Free Shipping Offer', offer?.free_shipping_offer),
      row('Non-Shipping Offer', offer?.non_shipping_offer),
    ),
  ),
];

const feeLabels: Record<string, string> = {
  commission_fee: 'Commission Fee',
  kinnabo_marketing_fee: 'Kinnabo Marketing Fee',
  collection_fee: 'Collection Fee',
  service_cancellation_charge: 'Service Cancellation Charge',
  fixed_fee: 'Fixed Fee',
  fee_discount: 'Fee Discount',
  cancellation_fee: 'Cancellation Fee',
  installation_fee: 'Installation Fee',
  uninstallation_fee: 'Uninstallation Fee',
  no_cost_emi_fee: 'No Cost Emi Fee',
  franchise_fee: 'Franchise Fee',
  uninstallation_packaging_fee: 'Uninstallation Packaging Fee',
  tech_visit_fee: 'Tech Visit Fee',
  forward_shipping_fee: 'Forward Shipping Fee',
  reverse_shipping_fee: 'Reverse Shipping Fee',
  pick_and_pack_fee: 'Pick And Pack Fee',
  service_cancellation_fee: 'Service Cancellation Fee',
  customer_shipping_fee_amount: 'Customer Add-ons Amount Recovery',
};

/** In the order of the reply. */
export const normalizeMpFeesData = (fees: Part<'marketplace_fee'>): BreakupSection[] =>
  Object.entries(fees).flatMap(([name, amount]) =>
    name in feeLabels ? section(feeLabels[name], amount ?? 0) : [],
  );

export const normalizeTaxesData = ({gst, tds, tcs}: Part<'taxes'>): BreakupSection[] => [
  section(
    'GST',
    gst?.net_amount ?? 0,
    ...(gst?.tax_details ?? []).map(({fee_type, net_amount}) => row(fee_type ?? '', net_amount)),
  ),
  section('TDS', tds?.net_amount ?? 0),
  section('TCS', tcs?.net_amount ?? 0),
];

export const normalizeOfferAdjustments = ({
  discount_base_amount,
  discount_on_mp_fees: discount,
}: Part<'offer_adjustments'>): BreakupSection[] => [
  section('Offer Amount Paid as Discount on MP Fees', discount_base_amount),
  section(
    'Discount on MP Fees (incl. of GST)',
    discount?.net_amount ?? 0,
    row(
      'Discount on MP Fees (excl. of GST)',
      discount?.actual_discount,
      'Calculated as offer amount paid as discount / (1+ 5% Product GST Rate).',
    ),
    row('GST on Discount (18%)', discount?.gst_amount),
  ),
];

/** Whether the offers have changed the fees. An amount that is missing counts as one. */
export function getOfferAdjustmentVisibility({
  offer_adjustments,
  order_item_value,
}: Breakup): boolean {
  if (!offer_adjustments) return false;
  const {net_amount, discount_base_amount, discount_on_mp_fees} = offer_adjustments;
  const others = [
    order_item_value?.total_offer?.net_amount,
    discount_base_amount,
    discount_on_mp_fees?.net_amount,
  ];
  return net_amount !== 0 || others.every(amount => amount !== 0);
}
