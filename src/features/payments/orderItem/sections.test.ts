import {
  type Breakup,
  type BreakupSection,
  getOfferAdjustmentVisibility,
  normalizeOrderItemData,
  normalizeTaxesData,
} from './sections';

test.each([
  [3.7, 0, 0, 0, true],
  [0, 40, 25, 30, true],
  [0, 40, 0, 30, false],
  [0, 0, 25, 30, false],
  [0, 40, null, null, true],
  [null, 0, 0, 0, true],
])(
  'adjustments of %p, with offers of %p and discounts of %p and %p, are shown: %p',
  (net_amount, offer, discount_base_amount, discount, isShown) => {
    const breakup = {
      order_item_value: {total_offer: {net_amount: offer}},
      offer_adjustments: {
        net_amount,
        discount_base_amount,
        discount_on_mp_fees: {net_amount: discount},
      },
    } as Breakup;
    expect(getOfferAdjustmentVisibility(breakup)).toBe(isShown);
  },
);

test('every amount stands beside its own name', () => {
  const net = (net_amount: number) => ({net_amount}) as never;
  const told = (sections: BreakupSection[]) =>
    sections.map(({sectionName, amount}) => `${sectionName} ${amount}`);
  const taxes = normalizeTaxesData({net_amount: -6, gst: net(-3), tds: net(-2), tcs: net(-1)});
  expect(told(taxes)).toEqual(['GST -3', 'TDS -2', 'TCS -1']);
  const shares = {sale_amount: net(90), total_offer: net(10), my_share: net(-5)};
  const value = normalizeOrderItemData({net_amount: 95, ...shares});
  expect(told(value)).toEqual(['Sale Amount 90', 'Total Offer 10', 'My Share -5']);
});
