import {shipmentsOf} from './orders';
import {type Shop} from '../market';
import {type Listing, listingsOf, stockOf} from './listings';

/** One of each product, whatever its variants. */
function oneOfEach(listings: Listing[]): Listing[] {
  const families = new Map(listings.map(listing => [listing.product.family, listing]));
  return [...families.values()];
}

/** The products that notices, tips and menus speak of, as they stand now. */
export function highlightsOf(shop: Shop) {
  const listings = listingsOf(shop).filter(({status}) => status === 'ACTIVE');
  const sold = shipmentsOf(shop).flatMap(({lines}) => lines.map(({listing}) => listing));
  return {
    /** The latest first. */
    sold: oneOfEach(sold),
    runningOut: oneOfEach(listings.filter(listing => stockOf(listing) > 0 && stockOf(listing) < 5)),
    soldOut: oneOfEach(listings.filter(listing => stockOf(listing) === 0)),
    toBePricedAnew: listings.filter(({recommendations}) => recommendations.length > 0),
  };
}

export const verticalsOf = (listings: Listing[]): string[] => [
  ...new Set(listings.map(({product}) => product.vertical)),
];
