import appConfig from '../../../app.config';
import {staticHost} from '../../addresses';
import {type Area, type SellerCall} from '../../area';
import {remember, type Shop} from '../../market';

const HOUR = 3_600_000;

/** Newest first: the icon, the title, the text, and the app's path that it opens, if any. */
const notices: [icon: string, title: string, text: string, path?: string][] = [
  [
    'order',
    'New order',
    'Steel Lunch Box, 3 tiers has been ordered. Pack it by tomorrow.',
    'orders',
  ],
  ['order', 'Pack 4 orders today', 'They leave with the 4 PM pickup.', 'orders'],
  ['money', '₹18,420 is on its way', 'Your settlement reaches your bank by Thursday.', 'payments'],
  ['offer', 'Pongal Sale', 'List your products at festive prices by Sunday.', 'promotions'],
  ['stock', 'Running out: Cotton Bedsheet', 'Only 3 pieces are left.', 'listings'],
  ['return', 'A return is coming', 'Bluetooth Earphones will reach you tomorrow.', 'returns'],
  ['question', 'A buyer asks', '“Does this kurta shrink after washing?”', 'buyer-qns'],
  ['news', 'Pickups on Friday', 'No pickups on Friday because of the holiday.'],
  ['order', 'New order', 'Copper Water Bottle, 1 litre has been ordered.', 'orders'],
  ['offer', 'You earned a reward', 'Free advertising worth ₹500 for 50 orders in time.', 'rewards'],
  ['money', 'Payment received', '₹12,075 has reached your bank.', 'payments'],
  ['stock', 'Price suggestion', 'Sell more Steel Tiffins at ₹449.', 'price-reco'],
  ['order', 'An order was cancelled', 'Please do not pack Kids Rain Coat.', 'orders'],
  ['return', 'Return received?', 'Tell us within 2 days if anything is wrong.', 'returns'],
  ['news', 'Your tier this month', 'You keep the Gold tier. Well done!', 'performance'],
  ['question', 'A buyer asks', '“Is the charger part of the box?”', 'buyer-qns'],
  ['order', 'New order', 'Wall Clock, wooden has been ordered.', 'orders'],
  ['stock', 'Out of stock: Pressure Cooker', '41 buyers looked for it this week.', 'listings'],
  ['money', 'Invoice for December', 'Your tax invoice can be downloaded.', 'payments'],
  ['news', 'New: labels in one tap', 'Print the labels of all orders together.'],
  ['offer', 'Winter Fest results', 'You sold 2 times as much as in a usual week.', 'growth'],
  ['order', 'Late order', 'Silk Saree was due yesterday. Dispatch it now.', 'orders'],
  ['return', 'Return closed', 'The refund for Table Lamp has been settled.', 'returns'],
  ['question', 'Ticket answered', 'Support has answered your question on packaging.', 'support'],
  ['news', 'Welcome to the seller app', 'Everything your shop needs, in your pocket.'],
];

const inboxOf = remember((_shop: Shop) =>
  notices.map(([icon, title, text, path], age) => ({
    notification_id: String(9000 - age),
    notification_type: icon.toUpperCase(),
    notification_title: title,
    notification_text: text,
    image_url: icon,
    backup_message: path ? '' : text,
    analytics_label: icon,
    created_at: Date.now() - age * 7 * HOUR,
    notification_status: 'OPEN',
    notification_read: false,
    action_id: null,
    action_type: path ? 'LINK' : 'NONE',
    action_taken: false,
    action_url: null,
    action_link: path && `${appConfig.scheme}://${path}`,
    campaign_id: null,
  })),
);

const displayDate = new Intl.DateTimeFormat('en-IN', {
  day: 'numeric',
  month: 'short',
  hour: 'numeric',
  minute: '2-digit',
  timeZone: 'Asia/Kolkata',
});

export const inbox: Area = {
  sellerRoutes: {
    'GET /notification'({shop, query, origin}) {
      const all = inboxOf(shop);
      const start = all.findIndex(({notification_id}) => notification_id === query.below) + 1;
      const page = all.slice(start, start + Number(query.batch_size));
      return {
        count: all.length,
        total: all.length,
        notifications: page.map(notice => ({
          ...notice,
          image_url: `${staticHost(origin)}/notices/${notice.image_url}.svg`,
          created_at_display: displayDate.format(notice.created_at),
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
