import {type Dayjs} from 'dayjs';
import {listingPath, orderPath} from '../../addresses';
import {type Shop} from '../../market';
import {hoursAgo, kiteSale, lastDayToJoin} from '../../shop/calendar';
import {highlightsOf} from '../../shop/highlights';
import {type Listing} from '../../shop/listings';
import {questionsOf} from '../../shop/questions';
import {counted} from '../../texts';
import {openWork} from '../../shop/sales';
import {shipmentsOf} from '../../shop/orders';
import {isLate, type Shipment} from '../../shop/shipment';
import {newestPayment} from '../../shop/payments/payouts';
import {DAYS_TO_CLAIM, type Return, returnsOf} from '../../shop/returns';
import {kiteSaleReward} from '../rewards/rewards';
import {isIn, lastChange, ticketsOf} from '../support/tickets';

/** When it came, the icon, the title, the text, and the app's path that it opens, if any. */
type Notice = [at: Dayjs, icon: string, title: string, text: string, path?: string];

const welcome = (): Notice => [
  hoursAgo(300),
  'news',
  'Welcome to the seller app',
  'Everything your shop needs, in your pocket.',
];

/** What the shop's own lists tell, too, with the times that stand there. */
function eventsOf(shop: Shop): Notice[] {
  const shipments = shipmentsOf(shop);
  const bought = ({lines}: Shipment) => lines[0].listing.product.family;
  const ordered = (shipment: Shipment): Notice => [
    shipment.orderedAt,
    'order',
    'New order',
    `${bought(shipment)} has been ordered. Pack it in time.`,
    orderPath(shipment.id),
  ];
  const late = (shipment: Shipment): Notice => [
    shipment.dispatchBy,
    'order',
    'Late order',
    `${bought(shipment)} should have left by now. Dispatch it today.`,
    orderPath(shipment.id),
  ];
  const cancelled = (shipment: Shipment): Notice => [
    shipment.orderedAt.add(3, 'hour'),
    'order',
    'An order was cancelled',
    `Please do not pack ${bought(shipment)} for ${shipment.lines[0].orderId}.`,
    orderPath(shipment.id),
  ];

  const returns = returnsOf(shop);
  const sentBack = ({line}: Return) => line.listing.product.family;
  const [received, closed] = returns.filter(({phase}) => phase === 'completed');
  const payment = newestPayment(shop, 'last');
  const ticket = ticketsOf(shop).find(known => isIn('RESOLVED', known))!;
  return [
    ...[0, 4, 11].map(index => ordered(shipments[index])),
    ...shipments.filter(isLate).slice(-1).map(late),
    ...shipments
      .filter(({phase}) => phase === 'cancelled')
      .slice(-1)
      .map(cancelled),
    [
      received.completedAt!,
      'return',
      'Return received?',
      `Tell us within ${DAYS_TO_CLAIM} days if anything is wrong with ${sentBack(received)}.`,
      'tvg',
    ],
    [closed.completedAt!, 'return', 'Return closed', `${sentBack(closed)} is back with you.`],
    [
      payment.day,
      'money',
      'Payment received',
      `${payment.total} has reached your bank.`,
      'payments',
    ],
    [
      lastChange(ticket),
      'question',
      'Ticket answered',
      `Support has written to you: ${ticket.subject}.`,
      'support/SupportHome',
    ],
  ];
}

/** In no order. */
export function noticesOf(shop: Shop): Notice[] {
  const {sold, runningOut, soldOut, toBePricedAnew, comingBack} = highlightsOf(shop);
  if (sold.length === 0) return [welcome()];
  const about = (
    hours: number,
    [first = sold[0]]: Listing[],
    title: string,
    text: string,
  ): Notice => [
    hoursAgo(hours),
    'stock',
    `${title}: ${first.product.family}`,
    text,
    listingPath(first.id),
  ];
  const {toPack} = openWork(shop);
  const coming = newestPayment(shop, 'next');
  const questions = questionsOf(shop).filter(({status}) => status === 'ASSIGNED');
  const asked = (hours: number, {text, listing}: (typeof questions)[number]): Notice => [
    hoursAgo(hours),
    'question',
    'A buyer asks',
    `“${text}” It is about ${listing.product.family}.`,
    'buyer-qns',
  ];
  return [
    ...eventsOf(shop),
    ...questions.slice(0, 2).map((question, index) => asked(36 + index * 61, question)),
    [
      hoursAgo(3),
      'order',
      `Pack ${counted(toPack, 'order')}`,
      'The first ones leave with the next pickup.',
      'orders',
    ],
    ...comingBack
      .slice(0, 1)
      .map(({listing}): Notice => [
        hoursAgo(5),
        'return',
        'A return comes today',
        `${listing.product.family} is on its way back to you.`,
        'returns',
      ]),
    [
      hoursAgo(8),
      'money',
      `${coming.total} is on its way`,
      `It reaches your bank on ${coming.day.format('dddd')}.`,
      'payments',
    ],
    [
      hoursAgo(17),
      'offer',
      'Kite Sale',
      `List your products at festive prices by ${lastDayToJoin(kiteSale()).format('D MMMM')}.`,
      kiteSaleReward(shop),
    ],
    about(20, runningOut, 'Running out', 'Only 3 pieces are left.'),
    [hoursAgo(56), 'news', 'Pickups in January', 'There are none on Republic Day, 26 January.'],
    [
      hoursAgo(63),
      'offer',
      'A reward for you',
      'Win ₹500 for ads: dispatch 50 orders in time.',
      'rewards',
    ],
    about(70, toBePricedAnew, 'Price suggestion', 'A lower price would sell more of it.'),
    [hoursAgo(95), 'news', 'Your tier', 'You keep your tier. Well done!', 'performance'],
    about(124, soldOut, 'Out of stock', '41 buyers looked for it this week.'),
    [
      hoursAgo(125),
      'money',
      'Your payments',
      'All that you were paid last month can be looked up.',
      'payments',
    ],
    [
      hoursAgo(127),
      'news',
      'New: prices in one tap',
      'Accept a recommended price where you read it.',
      'price-reco',
    ],
    [
      hoursAgo(132),
      'offer',
      'Winter Fest results',
      'You sold 2 times as much as in a usual week.',
      'performance/detail/SALES',
    ],
    welcome(),
  ];
}
