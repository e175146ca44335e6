import {shipmentsOf} from './orders';
import {type Shop} from '../market';
import {type Listing, listingsOf, stockOf} from './listings';
import {placesOf} from './places';
import {returnsOf} from './returns';

/** One of each product, whatever its variants. */
function oneOfEach(listings: Listing[]): Listing[] {
  const families = new Map(listings.map(listing => [listing.product.family, listing]));
  return [...families.values()];
}

/** The products that notices, tips and menus speak of, as they stand now. */
export function highlightsOf(shop: Shop) {
  const listings = listingsOf(shop).filter(({status}) => status === 'ACTIVE');
  const sold = shipmentsOf(shop).flatMap(({lines}) => lines.map(({listing}) => listing));
  const [mainPlace] = placesOf(shop);
  const soldOut = oneOfEach(listings.filter(listing => stockOf(listing) === 0));
  return {
    /** The latest first. */
    sold: oneOfEach(sold),
    runningOut: oneOfEach(listings.filter(listing => stockOf(listing) > 0 && stockOf(listing) < 5)),
    soldOut,
    soldOutInCarts: soldOut.slice(0, 3),
    toBePricedAnew: listings.filter(({recommendations}) => recommendations.length > 0),
    /** Today, in the order of the list that the returns begin with. */
    comingBack: returnsOf(shop)
      .filter(({phase, placeId}) => phase === 'reachingToday' && placeId === mainPlace.id)
      .map(({line}) => line),
  };
}

export const verticalsOf = (listings: Listing[]): string[] => [
  ...new Set(listings.map(({product}) => product.vertical)),
];
