import {openMarket} from '../../market';
import {breakupOf} from './breakup';
import {newestPayment, payoutsOf} from './payouts';

type Amounts = Record<string, unknown>;

const total = (amounts: unknown[]) =>
  amounts.reduce<number>((sum, amount) => sum + Number(amount ?? 0), 0);

const netOf = (part: unknown) => (part as {net_amount: number}).net_amount;

test('every amount of an order item is the sum of its parts, to the paisa', () => {
  const sales = openMarket().shops.flatMap(shop => payoutsOf(shop).flatMap(({sales}) => sales));
  expect(sales.length).toBeGreaterThan(1_000);
  for (const sale of sales) {
    const breakup = breakupOf(sale);
    const {order_item_value: value, marketplace_fee, taxes, offer_adjustments} = breakup;
    const {net_amount: fees, ...kinds} = marketplace_fee as Amounts;
    const discount = offer_adjustments.discount_on_mp_fees;
    const sums: [unknown, unknown[]][] = [
      [value.net_amount, [value.sale_amount, value.total_offer, value.my_share].map(netOf)],
      [fees, Object.values(kinds)],
      [taxes.net_amount, [taxes.gst, taxes.tcs, taxes.tds].map(netOf)],
      [taxes.gst.net_amount, taxes.gst.tax_details.map(netOf)],
      [discount.net_amount, [discount.actual_discount, discount.gst_amount]],
      [offer_adjustments.net_amount, [offer_adjustments.discount_base_amount, discount.net_amount]],
      [
        breakup.net_amount,
        [
          ...[value, marketplace_fee, taxes, offer_adjustments].map(netOf),
          breakup.refund_amount,
          breakup.reward_amount,
        ],
      ],
    ];
    for (const [sum, parts] of sums) expect({sale, sum}).toEqual({sale, sum: total(parts)});
    expect(Object.values(sums).every(([sum]) => Number.isInteger(sum))).toBe(true);
  }
});

test('a payment that is due today is the next one', () => {
  const friday = new Date(2026, 11, 25, 12);
  jest.useFakeTimers({now: friday});
  const [shop] = openMarket().shops;
  expect(newestPayment(shop, 'next').day.isSame(friday, 'day')).toBe(true);
  expect(newestPayment(shop, 'last').day.format('D MMM')).toBe('22 Dec');
  // It is not lost when its hour comes while somebody tries the app.
  const {total} = newestPayment(shop, 'next');
  jest.setSystemTime(new Date(2026, 11, 25, 17));
  expect(newestPayment(shop, 'next').total).toBe(total);
});
