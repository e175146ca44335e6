import {counted, rupees} from '@/ui/format';
import {type Tier, type ValueToBuyer} from './requests.types';

type Hurdle = NonNullable<Tier['hurdle']>;
type GiveAway = NonNullable<Tier['giveAway']>;

const between =
  (write: (min: number, max: number) => string) =>
  ({min, max}: Hurdle): string =>
    min === null || max === null ? '' : write(min, max);

const pieces = between((min, max) => {
  if (min !== max) return `on ${min} - ${max} units`;
  return `on ${counted(min, 'unit')}`;
});
const prices = between((min, max) => `on ${rupees(min)} - ${rupees(max)}`);

/** What a buyer must do, by what the offer counts and how. For single products it is nothing. */
const hurdles: Record<string, (hurdle: Hurdle) => string> = {
  QUANTITY_RANGE_BASED_HURDLE: pieces,
  LISTING_QUANTITY_RANGE_BASED_HURDLE: pieces,
  QUANTITY_ABSOLUTE_VALUE_HURDLE: ({absoluteValue}) =>
    absoluteValue === 1 ? 'with 1 unit' : `${absoluteValue} units`,
  BASKET_PRICE_RANGE_BASED_HURDLE: prices,
  ITEM_PRICE_RANGE_BASED_HURDLE: prices,
  ITEM_MRP_RANGE_BASED_HURDLE: prices,
};

/** A text, and the word that follows it: "off" when not given. */
type Words = [text: string, label?: string];

const amountOff = ({discountAmount}: GiveAway): Words => [rupees(discountAmount)];
const percentOff = ({percentage}: GiveAway): Words | undefined =>
  percentage === null ? undefined : [`${percentage}%`];

const discounted =
  'QUANTITY LISTING LISTING_QUANTITY LISTING_MRP LISTING_AP LISTING_AP_SNAPSHOT BASKET_PRICE ' +
  'ITEM_PRICE ITEM_PRICE_MRP ITEM_MRP_MRP';

/** What the buyer gets for it, by what the offer counts and how the discount is told. */
const giveAways: Record<string, (giveAway: GiveAway) => Words | undefined> = {
  ...Object.fromEntries(
    discounted.split(' ').flatMap(counted => [
      [`${counted}_SINGLE_VALUE_DISCOUNT`, amountOff],
      [`${counted}_PERCENTAGE_DISCOUNT`, percentOff],
    ]),
  ),
  LISTING_SINGLE_VALUE_CONVERTIBLE: amountOff,
  LISTING_PERCENTAGE_CONVERTIBLE: percentOff,
  LISTING_FINAL_PRICE_CONVERTIBLE: ({finalCashPrice}) => [rupees(finalCashPrice)],
  QUANTITY_FINAL_PRICE_DISCOUNT: ({finalPrice}) => [rupees(finalPrice)],
  ITEM_PRICE_FINAL_PRICE_DISCOUNT: ({finalPrice}) => [
    `Sell at ${rupees(finalPrice)}`,
    'Flat Price',
  ],
  QUANTITY_FREE_QUANTITY: ({amount}) => [`${counted(amount, 'Unit')} of minimum value`, ''],
  QUANTITY_DISCOUNTED_UNITS: ({percentage, numberOfUnits}) => [
    percentage === 100
      ? `${counted(numberOfUnits, 'product')} free`
      : `${percentage}% off on ${counted(numberOfUnits, 'product')}`,
    '',
  ],
};

/** One step of an offer in words; empty for what this app doesn't know. */
export function getValueToBuyer({hurdleOn}: Pick<ValueToBuyer, 'hurdleOn'>, tier: Tier) {
  const {hurdle, giveAway} = tier;
  const writeHurdle = hurdles[`${hurdleOn}_${hurdle?.hurdleType}`];
  const writeGiveAway = giveAways[`${hurdleOn}_${giveAway?.giveAwayDataType}`];
  const [giveAwayText, discountLabel = 'off'] = (giveAway && writeGiveAway?.(giveAway)) ?? ['', ''];
  return {
    hurdleText: hurdle && writeHurdle ? writeHurdle(hurdle) : '',
    giveAwayText,
    discountLabel,
  };
}
