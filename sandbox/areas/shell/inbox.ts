import {appLink, staticHost} from '../../addresses';
import {type Area, type SellerCall} from '../../area';
import {remember, type Shop} from '../../market';
import {pageFrom} from '../../paging';
import {hoursAgo, kiteSale, lastDayToJoin} from '../../shop/calendar';
import {highlightsOf} from '../../shop/highlights';
import {type Listing} from '../../shop/listings';
import {counted, momentText} from '../../texts';
import {openWork} from '../home/sales';
import {newestPayment} from '../payments/payouts';

/** Hours between one notice and the next, over and over. */
const pauses = [1, 2, 5, 9, 3, 12, 4, 20, 6];

/** The icon, the title, the text, and the app's path that it opens, if any. */
type Notice = [icon: string, title: string, text: string, path?: string];

/** Newest first. */
function noticesOf(shop: Shop): Notice[] {
  const {sold, runningOut, soldOut, toBePricedAnew} = highlightsOf(shop);
  const nameOf = ([first = sold[0]]: Listing[]) => first.product.family;
  const soldName = (index: number) => nameOf(sold.slice(index % sold.length));
  const ordered = (index: number): Notice => [
    'order',
    'New order',
    `${soldName(index)} has been ordered. Pack it in time.`,
    'orders',
  ];
  const welcome: Notice[] = [
    ['news', 'Welcome to the seller app', 'Everything your shop needs, in your pocket.'],
  ];
  if (sold.length === 0) return welcome;
  const {toPack} = openWork(shop);
  const coming = newestPayment(shop, 'next');
  return [
    ordered(0),
    [
      'order',
      `Pack ${counted(toPack, 'order')}`,
      'The first ones leave with the 4 PM pickup.',
      'orders',
    ],
    [
      'money',
      `${coming.total} is on its way`,
      `It reaches your bank on ${coming.day.format('dddd')}.`,
      'payments',
    ],
    [
      'offer',
      'Kite Sale',
      `List your products at festive prices by ${lastDayToJoin(kiteSale()).format('D MMMM')}.`,
      'promotions',
    ],
    ['stock', `Running out: ${nameOf(runningOut)}`, 'Only 3 pieces are left.', 'listings'],
    ['return', 'A return is coming', `${soldName(5)} will reach you tomorrow.`, 'returns'],
    ['question', 'A buyer asks', `“Does the ${soldName(2)} come in other colours?”`, 'buyer-qns'],
    ['news', 'Pickups in January', 'There are none on Republic Day, 26 January.'],
    ordered(1),
    [
      'offer',
      'You earned a reward',
      'Free advertising worth ₹500 for 50 orders in time.',
      'rewards',
    ],
    [
      'money',
      'Payment received',
      `${newestPayment(shop, 'last').total} has reached your bank.`,
      'payments',
    ],
    ['stock', 'Price suggestion', `Sell more of ${nameOf(toBePricedAnew)}.`, 'price-reco'],
    ['order', 'An order was cancelled', `Please do not pack ${soldName(6)}.`, 'orders'],
    ['return', 'Return received?', 'Tell us within 2 days if anything is wrong.', 'returns'],
    ['news', 'Your tier this month', 'You keep your tier. Well done!', 'performance'],
    ['question', 'A buyer asks', `“Is there a bill with the ${soldName(1)}?”`, 'buyer-qns'],
    ordered(3),
    ['stock', `Out of stock: ${nameOf(soldOut)}`, '41 buyers looked for it this week.', 'listings'],
    ['money', 'Your tax invoice', 'The invoice for last month can be downloaded.', 'payments'],
    ['news', 'New: labels in one tap', 'Print the labels of all orders together.'],
    [
      'offer',
      'Winter Fest results',
      'You sold 2 times as much as in a usual week.',
      'performance/detail/SALES',
    ],
    ['order', 'Late order', `${soldName(4)} was due yesterday. Dispatch it now.`, 'orders'],
    ['return', 'Return closed', `The refund for ${soldName(7)} has been settled.`, 'returns'],
    ['question', 'Ticket answered', 'Support has answered your question on packaging.', 'support'],
    ...welcome,
  ];
}

const inboxOf = remember((shop: Shop) => {
  let age = 0;
  return noticesOf(shop).map(([icon, title, text, path], index) => {
    age += pauses[index % pauses.length];
    const createdAt = hoursAgo(age);
    return {
      notification_id: String(9000 - index),
      notification_type: icon.toUpperCase(),
      notification_title: title,
      notification_text: text,
      image_url: icon,
      backup_message: path ? '' : text,
      analytics_label: icon,
      created_at: createdAt.valueOf(),
      created_at_display: momentText(createdAt),
      notification_status: 'OPEN',
      notification_read: false,
      action_id: null,
      action_type: path ? 'LINK' : 'NONE',
      action_taken: false,
      action_url: null,
      action_link: path && appLink(path),
      campaign_id: null,
    };
  });
});

export const inbox: Area = {
  sellerRoutes: {
    'GET /notification'({shop, query, origin}) {
      const all = inboxOf(shop);
      const start = all.findIndex(({notification_id}) => notification_id === query.below) + 1;
      const {rows} = pageFrom(all, start, query.batch_size);
      return {
        count: all.length,
        total: all.length,
        notifications: rows.map(notice => ({
          ...notice,
          image_url: `${staticHost(origin)}/notices/${notice.image_url}.svg`,
        })),
      };
    },

    'POST /notification/update/mark_all_read'({
      shop,
      body,
    }: SellerCall<{belowNotification: string}>) {
      for (const notice of inboxOf(shop)) {
        if (Number(notice.notification_id) <= Number(body.belowNotification)) {
          notice.notification_read = true;
        }
      }
    },
  },
};
