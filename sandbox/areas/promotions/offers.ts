import dayjs, {type Dayjs} from 'dayjs';
import {Refusal} from '../../api';
import {remember, type Shop} from '../../market';
import {cellsOf} from '../../table';
import {rupees} from '../../texts';

type Participation = 'NOT_OPTED' | 'OPTED_IN' | 'OPTED_OUT';

interface Kind {
  discountType: string;
  hurdleOn: string;
  hurdle: {hurdleType?: string; min?: number; max?: number; absoluteValue?: number};
  giveAway: Record<string, string | number>;
  says: (value: number) => string;
}

/** What buyers get, by its size. */
const kinds = {
  percent: (percentage: number): Kind => ({
    discountType: 'LISTING_DISCOUNT',
    hurdleOn: 'LISTING',
    hurdle: {},
    giveAway: {giveAwayDataType: 'PERCENTAGE_DISCOUNT', percentage},
    says: value => `${value}% off`,
  }),
  rupees: (discountAmount: number): Kind => ({
    discountType: 'BASKET_DISCOUNT',
    hurdleOn: 'BASKET_PRICE',
    hurdle: {hurdleType: 'RANGE_BASED_HURDLE', min: 999, max: 4999},
    giveAway: {giveAwayDataType: 'SINGLE_VALUE_DISCOUNT', discountAmount},
    says: value => `${rupees(value)} off`,
  }),
  flat: (finalPrice: number): Kind => ({
    discountType: 'FINAL_PRICE_DISCOUNT',
    hurdleOn: 'ITEM_PRICE',
    hurdle: {hurdleType: 'DEFAULT_HURDLE'},
    giveAway: {giveAwayDataType: 'FINAL_PRICE_DISCOUNT', finalPrice},
    says: value => `Everything at ${rupees(value)}`,
  }),
  bundle: (percentage: number): Kind => ({
    discountType: 'COMBO_DISCOUNT',
    hurdleOn: 'QUANTITY',
    hurdle: {hurdleType: 'RANGE_BASED_HURDLE', min: 2, max: 2},
    giveAway: {giveAwayDataType: 'PERCENTAGE_DISCOUNT', percentage},
    says: value => `Buy 2, get ${value}% off`,
  }),
};

export const tags = [
  {tag_name: 'Recommended Offers', priority: 9},
  {tag_name: 'Republic Day Sale', priority: 7},
  {tag_name: 'Winter Store', priority: 5},
  {tag_name: 'Clear Your Stock', priority: 5},
];

// Tag | on what | kind and size | days until it starts | days that it lasts | listings
const lines = `
  Republic Day Sale | pressure cookers | percent 12 | 20 | 6 | 14
  Republic Day Sale | lunch boxes | flat 399 | 20 | 6 | 9
  Republic Day Sale | cotton sarees | percent 15 | 20 | 6 | 22
  Republic Day Sale | power banks | rupees 150 | 20 | 6 | 4
  Republic Day Sale | bedsheets | bundle 10 | 20 | 6 | 11
  Republic Day Sale | headphones | percent 18 | 20 | 6 | 7
  Republic Day Sale | wall clocks | flat 299 | 20 | 6 | 5
  Republic Day Sale | kurtas | percent 20 | 20 | 6 | 31
  Republic Day Sale | steel bottles | bundle 12 | 20 | 6 | 8
  Republic Day Sale | non-stick pans | percent 10 | 20 | 6 | 12
  Republic Day Sale | smart watches | rupees 400 | 20 | 6 | 3
  Republic Day Sale | curtains | percent 14 | 20 | 6 | 10
  Republic Day Sale | toys | bundle 8 | 20 | 6 | 16
  Winter Store | room heaters | percent 8 | -12 | 45 | 2
  Winter Store | woollen dupattas | flat 499 | -12 | 45 | 6
  Winter Store | honey and spices | bundle 15 | -12 | 45 | 13
  Winter Store | hair oils | percent 10 | -12 | 45 | 9
  Clear Your Stock | mobile covers | percent 40 | -5 | 25 | 27
  Clear Your Stock | table lamps | flat 349 | -5 | 25 | 4
  Clear Your Stock | kids' clothing | percent 35 | -5 | 25 | 18
  Clear Your Stock | notebooks | bundle 25 | -5 | 25 | 6
  Winter Store | quilts | percent 10 | -70 | 30 | 5
  Clear Your Stock | diyas and lights | percent 30 | -60 | 20 | 12`;

export interface Offer {
  offerId: string;
  tag: string;
  isRecommended: boolean;
  title: string;
  kind: Kind;
  label: string | null;
  start: Dayjs;
  end: Dayjs;
  listingCount: number;
  participation: Participation;
  optedOutAt?: Dayjs;
  /** Set by the marketplace: the seller cannot leave. */
  isBinding: boolean;
  isReOptinEligible: boolean;
}

const participations: Participation[] = [
  'NOT_OPTED',
  'OPTED_IN',
  'NOT_OPTED',
  'OPTED_IN',
  'OPTED_OUT',
];

export const offersOf = remember((_shop: Shop): Offer[] =>
  cellsOf(lines).map(([tag, on, what, startsIn, lasts, listings], index) => {
    const [name, size] = what.split(' ') as [keyof typeof kinds, string];
    const kind = kinds[name](Number(size));
    const start = dayjs().startOf('day').add(Number(startsIn), 'day');
    const participation = participations[index % participations.length];
    return {
      offerId: `nb:mp:${(0x1a30c5 + index * 7919).toString(16)}`,
      tag,
      isRecommended: index % 2 === 0,
      title: `${kind.says(Number(size))} on ${on}`,
      kind,
      label: index % 3 === 1 ? 'PRICE_PROMISE' : null,
      start,
      end: start.add(Number(lasts), 'day').endOf('day'),
      listingCount: Number(listings),
      participation,
      optedOutAt: participation === 'OPTED_OUT' ? dayjs().subtract(index + 1, 'day') : undefined,
      isBinding: index === 8,
      isReOptinEligible: index % 2 === 0,
    };
  }),
);

export function statusOf({start, end}: Offer): string {
  if (end.isBefore(dayjs())) return 'EXPIRED';
  return start.isAfter(dayjs()) ? 'UPCOMING' : 'ONGOING';
}

export function offerWith(shop: Shop, id: string): Offer {
  const offer = offersOf(shop).find(({offerId}) => offerId === id);
  if (!offer) throw new Refusal(404, {message: `There is no offer ${id}`});
  return offer;
}

/** The lists that the app shows. */
const views: Record<string, (offer: Offer, tag?: string | null) => boolean> = {
  ELIGIBLE: (offer, tag) =>
    statusOf(offer) !== 'EXPIRED' &&
    (tag === 'Recommended Offers' ? offer.isRecommended : !tag || offer.tag === tag),
  OPTED_IN: offer => statusOf(offer) !== 'EXPIRED' && offer.participation === 'OPTED_IN',
  OPTED_OUT: offer => statusOf(offer) !== 'EXPIRED' && offer.participation === 'OPTED_OUT',
  EXPIRED: offer => statusOf(offer) === 'EXPIRED',
};

export const offersIn = (shop: Shop, view: string, tag?: string | null): Offer[] =>
  offersOf(shop).filter(offer => views[view]?.(offer, tag));
