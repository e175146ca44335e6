import {getValueToBuyer} from './valueToBuyer';

const nothing = {displayName: null, hurdleType: null, min: null, max: null, absoluteValue: null};
const noGift = {
  giveAwayDataType: null,
  percentage: null,
  discountAmount: null,
  finalPrice: null,
  amount: null,
  numberOfUnits: null,
  finalCashPrice: null,
};

test.each([
  ['QUANTITY', {hurdleType: 'RANGE_BASED_HURDLE', min: 1, max: 5}, 'on 1 - 5 units'],
  ['QUANTITY', {hurdleType: 'RANGE_BASED_HURDLE', min: 2, max: 2}, 'on 2 units'],
  ['LISTING_QUANTITY', {hurdleType: 'RANGE_BASED_HURDLE', min: 1, max: 1}, 'on 1 unit'],
  ['QUANTITY', {hurdleType: 'RANGE_BASED_HURDLE', min: 2}, ''],
  ['QUANTITY', {hurdleType: 'ABSOLUTE_VALUE_HURDLE', absoluteValue: 1}, 'with 1 unit'],
  ['BASKET_PRICE', {hurdleType: 'RANGE_BASED_HURDLE', min: 499, max: 999}, 'on ₹499 - ₹999'],
  ['ITEM_PRICE', {hurdleType: 'DEFAULT_HURDLE'}, ''],
  [null, {}, ''],
])('what a buyer must do: %s %j reads "%s"', (hurdleOn, hurdle, text) => {
  const tier = {hurdle: {...nothing, ...hurdle}, giveAway: null};
  expect(getValueToBuyer({hurdleOn}, tier).hurdleText).toBe(text);
});

test.each([
  ['LISTING_AP', {giveAwayDataType: 'PERCENTAGE_DISCOUNT', percentage: 12.5}, '12.5% off'],
  ['BASKET_PRICE', {giveAwayDataType: 'SINGLE_VALUE_DISCOUNT', discountAmount: 150}, '₹150 off'],
  [
    'ITEM_PRICE',
    {giveAwayDataType: 'FINAL_PRICE_DISCOUNT', finalPrice: 499},
    'Sell at ₹499 Flat Price',
  ],
  [
    'QUANTITY',
    {giveAwayDataType: 'DISCOUNTED_UNITS', percentage: 100, numberOfUnits: 1},
    '1 product free ',
  ],
  [
    'QUANTITY',
    {giveAwayDataType: 'DISCOUNTED_UNITS', percentage: 50, numberOfUnits: 1},
    '50% off on 1 product ',
  ],
  ['LISTING', {giveAwayDataType: 'FREEBIE'}, ' '],
])('what the buyer gets: %s %j reads "%s"', (hurdleOn, giveAway, text) => {
  const tier = {hurdle: null, giveAway: {...noGift, ...giveAway}};
  const {giveAwayText, discountLabel} = getValueToBuyer({hurdleOn}, tier);
  expect(`${giveAwayText} ${discountLabel}`).toBe(text);
});
