import {type Shop} from '../../market';
import {listingsOf, stockOf} from '../../shop/listings';
import {placesOf} from '../../shop/places';
import {recentSales} from '../home/sales';
import {shipmentsOf} from '../orders/shipments';

type Share = [name: string, units: number];

/** The most sold first. */
function ranking(sold: Share[]): Share[] {
  const total = new Map<string, number>();
  for (const [name, units] of sold) total.set(name, (total.get(name) ?? 0) + units);
  return [...total].sort(([, a], [, b]) => b - a).slice(0, 6);
}

/** What the dashboard's pages tell of a shop. */
export function aboutShop(shop: Shop) {
  const {profile, contacts, zorbel_tier_v2} = shop.seller.profile;
  const sold = shipmentsOf(shop).flatMap(({buyer, lines}) =>
    lines.map(({listing, quantity}) => ({buyer, product: listing.product, quantity})),
  );
  const week = recentSales(shop).slice(-7);
  return {
    name: profile?.display_name,
    email: profile?.email_id,
    phone: contacts?.[0].mobile_number,
    tier: zorbel_tier_v2?.tier,
    places: placesOf(shop).map(({name, street, city, pin}) => `${name}: ${street}, ${city} ${pin}`),
    amount: week.reduce((sum, day) => sum + day.amount, 0),
    days: week.map(({day, units}): Share => [day.format('ddd'), units]),
    states: ranking(sold.map(({buyer, quantity}) => [buyer.state, quantity])),
    bestSellers: ranking(sold.map(({product, quantity}) => [product.family, quantity])),
    soldOut: listingsOf(shop)
      .filter(listing => stockOf(listing) === 0)
      .slice(0, 4)
      .map(({product}) => product.title),
  };
}
