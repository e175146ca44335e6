import {type Dayjs} from 'dayjs';
import {type Buyer} from '../buyers';
import {type Product} from '../products/product';

/** One order item, as the payments know it. */
export interface Sale {
  orderId: string;
  itemId: string;
  shipmentId: string;
  product: Product;
  quantity: number;
  /** Of one piece, in rupees. */
  price: number;
  buyer: Buyer;
  /** By the buyer, before it was sent; else the courier has collected the money. */
  isPaid: boolean;
  soldOn: Dayjs;
  /** In percent of the price; the seller bears half of it. */
  offer: number;
  isReturned: boolean;
}

/** The numbers of this area are hundredths until they are sent, so that amounts add up. */
export const send = (record: unknown): unknown =>
  JSON.parse(JSON.stringify(record), (_, value) =>
    typeof value === 'number' ? value / 100 : (value as unknown),
  );

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);
const percent = (amount: number, share: number) => Math.round((amount * share) / 100);

const SHIPPING = 40_00;
const SELLERS_STATE = 'Karnataka';

/** Costs are negative. */
function feesOf({product, isPaid, isReturned}: Sale, paid: number) {
  return {
    commission_fee: isReturned ? 0 : -percent(paid, 8),
    collection_fee: isPaid || isReturned ? 0 : -percent(paid, 2),
    fixed_fee: isReturned ? 0 : -20_00,
    fee_discount: paid > 1_000_00 && !isReturned ? 8_00 : 0,
    forward_shipping_fee: -(45_00 + Math.ceil(product.kilograms) * 10_00),
    reverse_shipping_fee: isReturned ? -55_00 : 0,
  };
}

/** Within one state the tax on goods and services has two halves. */
function gstOn(fees: number, {buyer}: Sale) {
  const total = percent(fees, 18);
  if (buyer.state !== SELLERS_STATE) return [{fee_type: 'IGST', net_amount: total}];
  const half = Math.round(total / 2);
  return [
    {fee_type: 'CGST', net_amount: half},
    {fee_type: 'SGST', net_amount: total - half},
  ];
}

/** What the seller's share of an offer is worth as a discount on the marketplace's fees. */
function offerAdjustments(share: number, {product}: Sale) {
  const actual_discount = Math.round((share * 100) / (100 + product.gst));
  const gst_amount = percent(actual_discount, 18);
  const net_amount = actual_discount + gst_amount;
  return {
    net_amount: net_amount - share,
    discount_base_amount: -share,
    discount_on_mp_fees: {
      net_amount,
      actual_discount,
      item_gst_rate: product.gst * 100,
      gst_amount,
    },
  };
}

/** How an order item's price becomes what reaches the bank. Every sum is that of its parts. */
export function breakupOf(sale: Sale) {
  const full = sale.price * sale.quantity * 100;
  const offer = percent(full, sale.offer);
  const share = Math.round(offer / 2);
  const revenue = full - offer;
  const value = revenue + SHIPPING + offer - share;

  const fees = feesOf(sale, revenue);
  const feeTotal = sum(Object.values(fees));
  const gst = gstOn(feeTotal, sale);
  const gstTotal = sum(gst.map(({net_amount}) => net_amount));
  const taxable = Math.round((revenue * 100) / (100 + sale.product.gst));
  const tcs = sale.isReturned ? 0 : -percent(taxable, 0.5);
  const tds = sale.isReturned ? 0 : -percent(taxable, 0.1);
  const adjustments = offerAdjustments(share, sale);
  const refund = sale.isReturned ? -value : 0;
  const rebate = sale.quantity > 1 ? 5_00 : 0;

  return {
    net_amount: value + refund + rebate + feeTotal + gstTotal + tcs + tds + adjustments.net_amount,
    order_item_value: {
      net_amount: value,
      sale_amount: {
        net_amount: revenue + SHIPPING,
        item_revenue: revenue,
        customer_paid_shipping_revenue: SHIPPING,
      },
      total_offer: {net_amount: offer, free_shipping_offer: 0, non_shipping_offer: offer},
      my_share: {net_amount: -share, free_shipping_offer: 0, non_shipping_offer: -share},
    },
    offer_adjustments: adjustments,
    refund_amount: refund,
    tavigo: 0,
    reward_amount: rebate,
    customer_shipping_amount: 0,
    customer_shipping_type: null,
    marketplace_fee: {net_amount: feeTotal, ...fees},
    taxes: {
      net_amount: gstTotal + tcs + tds,
      gst: {net_amount: gstTotal, tax_details: gst},
      tcs: {net_amount: tcs},
      tds: {net_amount: tds},
    },
    input_gst_credits: -(gstTotal + tcs),
    income_tax_credits: -tds,
  };
}
