import {type Breakup, getOfferAdjustmentVisibility} from './sections';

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
