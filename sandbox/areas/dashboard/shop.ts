import {type Shop} from '../../market';
import {businessOf} from '../../shop/business';
import {kiteSale, lastDayToJoin} from '../../shop/calendar';
import {catalogue} from '../../shop/catalogue';
import {highlightsOf, verticalsOf} from '../../shop/highlights';
import {listingsOf, stockOf} from '../../shop/listings';
import {placesOf} from '../../shop/places';
import {verticalName} from '../catalogue/products';
import {quickDispatcher} from '../home/news';
import {fewerClicks} from '../insights/sellerViews';
import {
  askedBackBetween,
  firstOf,
  ranking,
  recentSales,
  serviceBetween,
  soldBetween,
} from '../../shop/sales';
import {issueTypes} from '../support/issueTypes';
import {buckets, isIn, lastChange, type Message, ticketsOf} from '../support/tickets';

/** Kinds of products that go with what the shop has, and what buyers pay for them. */
function toSell(shop: Shop) {
  const products = shop.seller.sells.flatMap(department => catalogue[department]);
  const {sold, soldOut} = highlightsOf(shop);
  const rangeOf = (vertical: string) => {
    const prices = products.flatMap(product =>
      product.vertical === vertical ? product.price : [],
    );
    return {kind: verticalName(vertical), from: Math.min(...prices), to: Math.max(...prices)};
  };
  const known = verticalsOf(sold);
  const verticals = known.length ? known : [...new Set(products.map(({vertical}) => vertical))];
  return {
    bestSellers: verticals.slice(0, 3).map(rangeOf),
    soldOut: verticalsOf(soldOut).slice(0, 2).map(rangeOf),
  };
}

const toLine = ({text, isPlain, isSellers}: Message) =>
  `${isSellers ? 'You' : 'Support'}: ${isPlain ? text : text.replace(/<[^>]+>/g, ' ').trim()}`;

/** What the dashboard's pages tell of a shop. */
export function aboutShop(shop: Shop) {
  const {profile, contacts, zorbel_tier_v2} = shop.seller.profile;
  const month = soldBetween(shop, firstOf(30));
  const week = recentSales(shop, 7);
  const sale = kiteSale();
  const {gstin, ...business} = businessOf(shop);
  const {sold, soldOutInCarts} = highlightsOf(shop);
  return {
    name: profile?.display_name,
    email: profile?.email_id,
    phone: contacts?.[0].mobile_number,
    tier: zorbel_tier_v2?.tier,
    business: {...business, gstin, pan: gstin.slice(2, 12)},
    places: placesOf(shop).map(({name, street, city, pin}) => `${name}: ${street}, ${city} ${pin}`),
    amount: week.reduce((sum, day) => sum + day.amount, 0),
    days: week.map(({day, units}) => [day.format('ddd'), units]),
    inTime: serviceBetween(shop, firstOf(7)).inTime,
    returned: askedBackBetween(shop, firstOf(7)).length,
    states: ranking(month, (_, {buyer}) => buyer.state).slice(0, 6),
    bestSellers: ranking(month, ({listing}) => listing.product.family).slice(0, 4),
    sale: {start: sale.start.format('D MMMM'), join: lastDayToJoin(sale).format('D MMMM')},
    toSell: toSell(shop),
    challenge: quickDispatcher,
    // With bottom tabs the app has no menu to open, and this site alone for tickets.
    hasDrawer: shop.seller.flags.enableBottomNavigation === false,
    tickets: ticketsOf(shop)
      .toSorted((one, other) => lastChange(other).diff(lastChange(one)))
      .map(ticket => ({
        id: ticket.id,
        subject: ticket.subject,
        status: buckets.ALL[ticket.status],
        isOver: isIn('RESOLVED', ticket),
        messages: ticket.messages.map(toLine),
      })),
    topics: issueTypes.flatMap(({issueType, subIssues}) =>
      subIssues.map(subIssue => ({id: subIssue.id, kind: issueType, topic: subIssue.issueType})),
    ),
    fewerClicks: sold.length > 0 && fewerClicks.toFixed(1),
    soldOutInCarts: soldOutInCarts.map(({product}) => product.title),
    soldOut: listingsOf(shop)
      .filter(listing => listing.status === 'ACTIVE' && stockOf(listing) === 0)
      .map(({product}) => product.title),
  };
}
