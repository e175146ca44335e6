import dayjs, {type Dayjs} from 'dayjs';
import {Refusal} from '../api';
import {remember, type Shop} from '../market';
import {catalogue} from './catalogue';
import {placesOf} from './places';
import {type Product} from './products/product';

type ListingStatus =
  'ACTIVE' | 'INACTIVE' | 'ARCHIVED' | 'READY_FOR_ACTIVATION' | 'INACTIVATED_BY_ORVANTA';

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

/** A shop that is still being set up has listed nothing yet. */
export const listingsOf = remember((shop: Shop): Listing[] => {
  const {profile, sells} = shop.seller;
  if (profile.state_details?.state === 'ONBOARDING') return [];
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
      changedAt: dayjs().subtract(index * 17 + 2, 'hour'),
    }));
});

/** Most lie in the first place; some are running out or sold out. */
function usualStock(index: number, place: number): number {
  if (index % 9 === 4) return 0;
  if (index % 9 === 8) return place === 0 ? 3 : 0;
  return Math.round((12 + ((index * 37) % 83)) / (place + 1));
}

export const stockOf = ({stock}: Listing): number =>
  Object.values(stock).reduce((sum, pieces) => sum + pieces, 0);

export function listingWith(shop: Shop, id: string): Listing {
  const listing = listingsOf(shop).find(known => known.id === id);
  if (!listing) throw new Refusal(404, {message: `There is no listing ${id}`});
  return listing;
}
