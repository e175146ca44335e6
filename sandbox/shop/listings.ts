import dayjs, {type Dayjs} from 'dayjs';
import {Refusal} from '../api';
import {isOpen, remember, type Shop} from '../market';
import {hoursAgo} from './calendar';
import {catalogue} from './catalogue';
import {placesOf} from './places';
import {type Product, type Size} from './products/product';

type ListingStatus =
  'ACTIVE' | 'INACTIVE' | 'ARCHIVED' | 'READY_FOR_ACTIVATION' | 'INACTIVATED_BY_ORVANTA';

/** A price or a stock with which the product would sell better. */
export interface Recommendation {
  key: string;
  type: 'PRICING' | 'STOCK';
  /** Names the model that worked it out. */
  modelType: string;
  value: number;
}

/** What a price was before and since. */
interface PriceChange {
  time: Dayjs;
  oldValue: number;
  newValue: number;
  /** Where it was changed. */
  channel: string;
}

/** A product in one shop: the one record that every area reads and changes. */
export interface Listing {
  id: string;
  skuId: string;
  product: Product;
  status: ListingStatus;
  /** In rupees. */
  price: number;
  mrp: number;
  /** Pieces by the id of the place where they lie. */
  stock: Record<string, number>;
  /** Who keeps and ships it: the seller, or a partner, too. */
  fulfilment: 'NON_OFS' | 'OFS_LITE' | 'OFS_AND_NON_OFS';
  /** How it stands in the programme for products of assured quality. */
  tier: 'none' | 'eligible' | 'surelane' | 'debadged';
  quality: 'Bad' | 'Average' | 'Good' | 'Excellent';
  /** From the order to the parcel. */
  hoursToPack: number;
  /** The parcels in which one piece leaves. */
  packages: Size[];
  /** The least that a buyer can order at once. */
  minimumOrder: number;
  /** With how many at once, and at which price, the product would sell better. */
  minimumOrderAdvice?: {quantity: number; price: number};
  /** Prices only: which stock is advised hangs on the sales. */
  recommendations: Recommendation[];
  /** Part of a running sale: until that ends it can't be archived. */
  isInSale: boolean;
  /** The latest first. */
  priceChanges: PriceChange[];
  changedAt: Dayjs;
}

/** Of every twenty listings, in turn. */
const statuses: Partial<Record<number, ListingStatus>> = {
  7: 'INACTIVE',
  11: 'READY_FOR_ACTIVATION',
  13: 'INACTIVE',
  17: 'ARCHIVED',
  19: 'INACTIVATED_BY_ORVANTA',
};

export const listingsOf = remember((shop: Shop): Listing[] => {
  const {profile, sells} = shop.seller;
  if (!isOpen(shop)) return [];
  const places = placesOf(shop);
  return sells
    .flatMap(department => catalogue[department])
    .map((product, index) => ({
      id: `LST${product.osn}${profile.seller_id}`,
      skuId: product.skuId,
      product,
      status: statuses[index % 20] ?? 'ACTIVE',
      price: product.price,
      mrp: product.mrp,
      stock: Object.fromEntries(places.map(({id}, place) => [id, usualStock(index, place)])),
      fulfilment: pick(index, ['NON_OFS', 'NON_OFS', 'NON_OFS', 'OFS_LITE', 'OFS_AND_NON_OFS']),
      tier: pick(index, ['surelane', 'none', 'eligible', 'none', 'surelane', 'debadged', 'none']),
      quality: pick(index, ['Good', 'Excellent', 'Average', 'Good', 'Good', 'Bad']),
      hoursToPack: pick(index, [24, 48, 24, 72]),
      packages: packagesOf(index, product),
      minimumOrder: 1,
      minimumOrderAdvice:
        index % 8 === 3
          ? {quantity: 2 + (index % 3), price: below(product.price, 0.06)}
          : undefined,
      recommendations: recommend(index, product),
      isInSale: index === 2,
      priceChanges: earlierPrices(index, product),
      changedAt: hoursAgo(index * 17 + 2),
    }));
});

const pick = <Choice>(index: number, choices: Choice[]): Choice => choices[index % choices.length];

const below = (price: number, share: number) => Math.round(price * (1 - share));

/** Large sets leave in two parcels. */
function packagesOf(index: number, {kilograms, box}: Product): Size[] {
  const parcel = box ?? {length: 24, breadth: 18, height: 10, weight: kilograms};
  return index % 6 === 1 ? [parcel, {...parcel, height: 6, weight: 0.3}] : [parcel];
}

/** The first product has two prices to choose from. */
function recommend(index: number, {osn, price}: Product): Recommendation[] {
  const advice = (modelType: string, value: number): Recommendation => ({
    key: `${osn}-${modelType}`,
    type: 'PRICING',
    modelType,
    value,
  });
  const winning = advice('intramarket', below(price, 0.05));
  if (index === 0) return [winning, advice('listing_history', below(price, 0.12))];
  return index % 10 === 2 ? [winning] : [];
}

/** Most lie in the first place; some are running out or sold out. */
function usualStock(index: number, place: number): number {
  if (index % 9 === 4) return 0;
  if (index % 9 === 8) return place === 0 ? 3 : 0;
  return Math.round((12 + ((index * 37) % 83)) / (place + 1));
}

function earlierPrices(index: number, {price, mrp}: Product): PriceChange[] {
  const prices = [price, below(price, 0.08), mrp];
  return prices.slice(1).map((oldValue, step) => ({
    time: hoursAgo(index * 17 + 2 + step * 900),
    oldValue,
    newValue: prices[step],
    channel: step === 0 ? 'Seller App' : 'Seller Dashboard',
  }));
}

/** Keeps on record what the price was. */
export function changePrice(listing: Listing, newValue: number, channel = 'Seller App'): void {
  const time = dayjs();
  listing.priceChanges.unshift({time, oldValue: listing.price, newValue, channel});
  listing.price = newValue;
  listing.changedAt = time;
  listing.recommendations = listing.recommendations.filter(({value}) => value < newValue);
}

export const stockOf = ({stock}: Listing): number =>
  Object.values(stock).reduce((sum, pieces) => sum + pieces, 0);

/** More or fewer pieces in all: the first place makes up the difference. */
export function changeStock(listing: Listing, total: number): void {
  const [first, ...others] = Object.keys(listing.stock);
  const elsewhere = others.reduce((sum, place) => sum + listing.stock[place], 0);
  if (total < elsewhere) others.forEach(place => (listing.stock[place] = 0));
  listing.stock[first] = total < elsewhere ? total : total - elsewhere;
  listing.changedAt = dayjs();
}

export function listingWith(shop: Shop, id: string): Listing {
  const listing = listingsOf(shop).find(known => known.id === id);
  if (!listing) throw new Refusal(404, {message: `There is no listing ${id}`});
  return listing;
}
