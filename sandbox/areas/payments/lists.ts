import {appLink} from '../../addresses';
import {type ApiRequest, Refusal} from '../../api';
import {type Area, type SellerCall} from '../../area';
import {type Shop} from '../../market';
import {pageFrom} from '../../paging';
import {pictureAddress} from '../../shop/pictures';
import {businessOf} from '../../shop/business';
import {counted, dayText} from '../../texts';
import {breakupOf, type Sale} from '../../shop/payments/breakup';
import {money, newestPayment, type Payout, payoutsOf, totalOf} from '../../shop/payments/payouts';
import {amountOf, kinds, type Service} from '../../shop/payments/services';

const linkTo = (path: string, query: Record<string, string>) =>
  appLink(`payments/${path}?${new URLSearchParams(query)}`);

const transactionsLink = ({id, context, type, day}: Payout) =>
  linkTo('transactions', {
    context,
    settlement_type: type,
    start_date: day.subtract(14, 'day').format('YYYY-MM-DD'),
    end_date: day.format('YYYY-MM-DD'),
    advice_id: id,
  });

const headings: Record<
  Payout['context'],
  [title: string, timing: string, message: (account?: string) => string]
> = {
  next: ['Next Payment', 'Expected on', account => `It goes to your account ending in ${account}.`],
  outstanding: ['Outstanding Payments', 'Not before', () => 'For orders that are on their way.'],
  last: ['Last Payment', 'Paid on', account => `It went to your account ending in ${account}.`],
};

function overviewCard(context: Payout['context'], shop: Shop) {
  const payouts = payoutsOf(shop)
    .filter(payout => payout.context === context)
    .slice(0, 2);
  const [title, timing, message] = headings[context];
  return {
    title,
    primary_description: `${timing} ${dayText(payouts[0].day)}`,
    secondary_description: newestPayment(shop, context).total,
    message: message(businessOf(shop).account),
    action_link: transactionsLink(payouts[0]),
    amount_details: payouts.map(payout => ({
      title: payout.type === 'prepaid' ? 'Prepaid' : 'Postpaid',
      label: counted(payout.sales.length, 'item'),
      value: (totalOf(payout) / 100).toFixed(2),
      action_link: transactionsLink(payout),
    })),
  };
}

const firstPayment = {
  title: 'Next Payment',
  primary_description: 'Your first payment comes a week after your first sale.',
  message: 'Payments are made every Tuesday and Friday.',
};

function page<Row>(found: Row[], {query: {page_id = '0', batch_size}}: ApiRequest) {
  const {rows, hasMore, next} = pageFrom(found, page_id, batch_size);
  return {rows, has_more: hasMore, next_page_id: next};
}

/** The payment that a link's query names, or the latest one of that kind. */
function payoutOf({shop, query}: SellerCall): Payout {
  const {context = 'last', settlement_type, advice_id} = query;
  const payout = payoutsOf(shop).find(known =>
    advice_id
      ? known.id === advice_id
      : known.context === context && (!settlement_type || known.type === settlement_type),
  );
  if (!payout) throw new Refusal(404, {message: 'There is no such payment'});
  return payout;
}

const serviceTypes = [
  {key: 'order_item', value: 'Order Items'},
  {key: 'warehouse', value: 'Warehouse'},
  {key: 'tvg', value: 'TVG Claims'},
  {key: 'ads', value: 'Ads'},
  {key: 'tds', value: 'TDS'},
];

const saleRow = (sale: Sale, {id, type}: Payout) => ({
  title: sale.itemId,
  attributes: [
    {key: 'Product', value: sale.product.title},
    {key: 'Pieces', value: String(sale.quantity)},
    {key: 'Sold on', value: dayText(sale.soldOn)},
  ],
  amount: money(breakupOf(sale).net_amount),
  settlement_type: type,
  action_link: linkTo('transactions/detail/orderItem', {
    service_type: 'orderItem',
    param: sale.itemId,
    advice_id: id,
    settlement_type: type,
  }),
});

const serviceRow = (service: Service, {id, type, day, sales}: Payout, call: ApiRequest) => ({
  title: service.id,
  attributes: [
    {key: 'For', value: kinds[service.key].title},
    {key: 'Date', value: dayText(day)},
  ],
  amount: money(amountOf(service)),
  label: kinds[service.key].label,
  image_url: sales[0] && pictureAddress(sales[0].product, call.origin),
  action_link: linkTo('transactions/detail', {
    service_type: service.key,
    param: service.id,
    advice_id: id,
    settlement_type: type,
  }),
});

export const lists: Area = {
  sellerRoutes: {
    'GET /payments/overview'({shop}) {
      const hasSold = payoutsOf(shop).some(({context}) => context === 'last');
      const contexts = ['next', 'outstanding', 'last'] as const;
      const cards = contexts.map(context => hasSold && overviewCard(context, shop));
      return {response: {overview_details: hasSold ? cards : [firstPayment]}};
    },

    'GET /payments/settlements/'(call: SellerCall) {
      const {start_date, end_date} = call.query;
      const isAsked = ({context, day}: Payout) =>
        context === 'last' &&
        (start_date
          ? day.format('YYYY-MM-DD') >= start_date && day.format('YYYY-MM-DD') <= end_date
          : day.isSame(new Date(), 'month'));
      const found = payoutsOf(call.shop).filter(isAsked);
      const {rows, ...more} = page(found, call);
      return {
        settlements: rows.map(payout => ({
          settlement_id: payout.id,
          payment_date_display: dayText(payout.day),
          settlement_type: payout.type,
          amount: money(totalOf(payout)),
          action_link: transactionsLink(payout),
        })),
        ...more,
        total_count: found.length,
      };
    },

    'GET /payments/transactions/'(call: SellerCall) {
      const payout = payoutOf(call);
      const {service_type} = call.query;
      const all =
        service_type === 'order_item'
          ? payout.sales.map(sale => saleRow(sale, payout))
          : payout.services
              .filter(({key}) => key === service_type)
              .map(service => serviceRow(service, payout, call));
      const {rows, ...more} = page<object>(all, call);
      return {
        transactions: rows,
        payments_summary: {
          settlement_amount: money(totalOf(payout)),
          settlement_date_display: dayText(payout.day),
          service_types: serviceTypes,
        },
        ...more,
        count: all.length,
      };
    },
  },
};
