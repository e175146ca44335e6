import {type Shop} from '../../market';
import {businessOf} from '../../shop/business';
import {kiteSale, lastDayToJoin} from '../../shop/calendar';
import {catalogue} from '../../shop/catalogue';
import {listingsOf, stockOf} from '../../shop/listings';
import {placesOf} from '../../shop/places';
import {verticalName} from '../catalogue/products';
import {quickDispatcher} from '../home/news';
import {recentSales} from '../home/sales';
import {shipmentsOf} from '../orders/shipments';
import {buckets, ticketsOf} from '../support/tickets';

type Share = [name: string, units: number];

/** The most sold first. */
function ranking(sold: Share[]): Share[] {
  const total = new Map<string, number>();
  for (const [name, units] of sold) total.set(name, (total.get(name) ?? 0) + units);
  return [...total].sort(([, a], [, b]) => b - a).slice(0, 6);
}

/** Kinds of products that go with what the shop has, and what buyers pay for them. */
function toSell({seller}: Shop) {
  const products = seller.sells.flatMap(department => catalogue[department]);
  const verticals = [...new Set(products.map(({vertical}) => vertical))];
  return verticals.slice(0, 3).map(vertical => {
    const prices = products.flatMap(product =>
      product.vertical === vertical ? product.price : [],
    );
    return {kind: verticalName(vertical), from: Math.min(...prices), to: Math.max(...prices)};
  });
}

/** What the dashboard's pages tell of a shop. */
export function aboutShop(shop: Shop) {
  const {profile, contacts, zorbel_tier_v2} = shop.seller.profile;
  const sold = shipmentsOf(shop).flatMap(({buyer, lines}) =>
    lines.map(({listing, quantity}) => ({buyer, product: listing.product, quantity})),
  );
  const week = recentSales(shop).slice(-7);
  const sale = kiteSale();
  const {gstin, ...business} = businessOf(shop);
  return {
    name: profile?.display_name,
    email: profile?.email_id,
    phone: contacts?.[0].mobile_number,
    tier: zorbel_tier_v2?.tier,
    business: {...business, gstin, pan: gstin.slice(2, 12)},
    places: placesOf(shop).map(({name, street, city, pin}) => `${name}: ${street}, ${city} ${pin}`),
    amount: week.reduce((sum, day) => sum + day.amount, 0),
    days: week.map(({day, units}): Share => [day.format('ddd'), units]),
    states: ranking(sold.map(({buyer, quantity}) => [buyer.state, quantity])),
    bestSellers: ranking(sold.map(({product, quantity}) => [product.family, quantity])),
    sale: {start: sale.start.format('D MMMM'), join: lastDayToJoin(sale).format('D MMMM')},
    toSell: toSell(shop),
    challenge: quickDispatcher,
    // With bottom tabs the app has this site alone for them.
    hasTicketsInApp: shop.seller.flags.enableBottomNavigation === false,
    tickets: ticketsOf(shop)
      .slice(0, 8)
      .map(({subject, status, messages}) => ({
        subject,
        status: buckets.ALL[status],
        messages: messages.map(({text}) => text.replace(/<[^>]+>/g, ' ').trim()),
      })),
    soldOut: listingsOf(shop)
      .filter(listing => stockOf(listing) === 0)
      .slice(0, 4)
      .map(({product}) => product.title),
  };
}
