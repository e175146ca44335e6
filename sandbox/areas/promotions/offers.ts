import dayjs, {type Dayjs} from 'dayjs';
import {Refusal} from '../../api';
import {remember, type Shop} from '../../market';
import {period, republicDaySale} from '../../shop/calendar';
import {listingsOf} from '../../shop/listings';
import {type Product} from '../../shop/products/product';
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

const EVERYTHING = '*';

// Tag | vertical | as buyers call it | kind and size | when it started, and for how many days
const lines = `
  Republic Day Sale | pressure_cooker | pressure cookers | percent 12
  Republic Day Sale | lunch_box | lunch boxes | flat 399
  Republic Day Sale | saree | sarees | percent 15
  Republic Day Sale | power_bank | power banks | rupees 150
  Republic Day Sale | bedsheet | bedsheets | bundle 10
  Republic Day Sale | headphone | headphones | percent 18
  Republic Day Sale | wall_clock | wall clocks | flat 399
  Republic Day Sale | kurta | kurtas | percent 20
  Republic Day Sale | water_bottle | water bottles | bundle 12
  Republic Day Sale | pan | pans and tawas | percent 10
  Republic Day Sale | smart_watch | smart watches | rupees 400
  Republic Day Sale | curtain | curtains | percent 14
  Republic Day Sale | towel | towels | bundle 8
  Winter Store | ${EVERYTHING} | everything in your shop | percent 5 | -12 45
  Winter Store | dupatta | dupattas | flat 499 | -12 45
  Winter Store | honey | honey | bundle 15 | -12 45
  Winter Store | hair_oil | hair oils | percent 10 | -12 45
  Winter Store | cushion | cushion covers | percent 8 | -12 45
  Clear Your Stock | ${EVERYTHING} | everything in your shop | bundle 5 | -5 25
  Clear Your Stock | mobile_cover | mobile covers | percent 40 | -5 25
  Clear Your Stock | lamp | lamps and diyas | flat 349 | -5 25
  Clear Your Stock | kids_clothing | kids’ clothing | percent 35 | -5 25
  Clear Your Stock | toy | toys | bundle 8 | -5 25
  Clear Your Stock | notebook | notebooks | bundle 25 | -5 25
  Winter Store | ${EVERYTHING} | everything in your shop | percent 10 | -70 30
  Clear Your Stock | ${EVERYTHING} | everything in your shop | percent 30 | -60 20`;

export interface Offer {
  offerId: string;
  tag: string;
  isRecommended: boolean;
  title: string;
  vertical: string;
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

const isPartOf = ({vertical}: Pick<Offer, 'vertical'>, product: Product) =>
  vertical === EVERYTHING || vertical === product.vertical;

/** Only what the shop sells can be part of an offer. */
const offersOf = remember((shop: Shop): Offer[] =>
  cellsOf(lines)
    .map(([tag, vertical, on, what, days], index): Offer => {
      const [name, size] = what.split(' ') as [keyof typeof kinds, string];
      const kind = kinds[name](Number(size));
      const [startsIn, lasts] = (days ?? '').split(' ').map(Number);
      const participation = participations[index % participations.length];
      return {
        offerId: `nb:mp:${(0x1a30c5 + index * 7919).toString(16)}`,
        tag,
        isRecommended: index % 2 === 0,
        title: `${kind.says(Number(size))} on ${on}`,
        vertical,
        kind,
        label: index % 3 === 1 ? 'PRICE_PROMISE' : null,
        ...(days ? period(startsIn, lasts) : republicDaySale()),
        listingCount: listingsOf(shop).filter(({product}) => isPartOf({vertical}, product)).length,
        participation,
        optedOutAt: participation === 'OPTED_OUT' ? dayjs().subtract(index + 1, 'day') : undefined,
        isBinding: index === 8,
        isReOptinEligible: index % 2 === 0,
      };
    })
    .filter(({listingCount}) => listingCount > 0),
);

export function statusOf({start, end}: Offer): string {
  if (end.isBefore(dayjs())) return 'EXPIRED';
  return start.isAfter(dayjs()) ? 'UPCOMING' : 'ONGOING';
}

/** One of each theme that the product is part of now; one of its own kind before one for all. */
export const runningOffersOn = (shop: Shop, product: Product): Offer[] => {
  const running = offersOf(shop).filter(
    offer => statusOf(offer) === 'ONGOING' && isPartOf(offer, product),
  );
  return [...new Map(running.map(offer => [offer.tag, offer])).values()];
};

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
