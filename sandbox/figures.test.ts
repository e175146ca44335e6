import dayjs from 'dayjs';
import {openMarketplace} from '@test/openMarketplace';
import {parseDeeplink} from '@/runtime/links';
import {dataOf, MakeRequest} from '@/runtime/net';

/** Whole lists, so that they can be added up. */
const get = async <Data extends object>(path: string, params: object = {}) =>
  dataOf(await MakeRequest<Data>({path, params: {batch_size: 9999, ...params}}));

async function ask<Data extends object>(fields: string) {
  const body = {query: `{${fields}}`};
  const path = '/napi?uriPath=graphql';
  const reply = await MakeRequest<{data: Data}>({
    method: 'post',
    changes: 'nothing',
    path,
    body,
  });
  return dataOf(reply).data;
}

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

const numberIn = (text = '') => Number(/-?[\d.]+/.exec(text.replace(/[₹,]/g, ''))?.[0] ?? 0);

async function readHome() {
  const {kpis, graph, widget} = await ask<{
    kpis: {kpis: {data: {key: string; value: string}[]}[]};
    graph: {data: {gross_amount: number; gross_units: number; timestamp: string}[]};
    widget: {data: {title: string}[]};
  }>(`
    kpis: homepageGroupedKpis {kpis {data {key value}}}
    graph: getHomepageGraphData {data {gross_amount gross_units timestamp}}
    widget: homepageWidget(widgetId: "critical_account_actions") {data {title}}
  `);
  const figures = kpis.kpis.flatMap(({data}) => data.map(({key, value}) => [key, numberIn(value)]));
  return {
    today: Object.fromEntries(figures) as Record<string, number>,
    late: numberIn(widget.data.find(({title}) => title.endsWith('late. Dispatch today'))?.title),
    days: graph.data.map(({gross_amount: amount, gross_units: units, timestamp}) => ({
      day: dayjs(timestamp),
      amount,
      units,
    })),
  };
}

async function readZentiq() {
  const {report} = await ask<{
    report: {cards: {data: {header: string; primaryText: string}[]}};
  }>('report: metrics_ztJbp {cards {data {header primaryText}}}');
  const figures = report.cards.data.map(({header, primaryText}) => [header, numberIn(primaryText)]);
  return Object.fromEntries(figures) as Record<string, number>;
}

async function readDashboard({handle}: Marketplace) {
  const path = '/user/webdashboard_session';
  const {cookies} = dataOf(
    await MakeRequest<{cookies: string[]}>({
      method: 'post',
      changes: 'nothing if sent twice',
      path,
    }),
  );
  const page = {method: 'GET', query: {}, text: '', origin: 'http://shop.test', address: ''};
  const headers = {cookie: cookies[0]};
  const {body} = await handle({...page, path: '/dashboard/session', headers});
  return (body as {shop: {amount: number; inTime: number; returned: number}}).shop;
}

interface Orders {
  total_count: number;
  shipments: {
    orders: {order_item_id: string; sla_breached: boolean; order_state_display: string}[];
  }[];
}

async function readOrders(status: string) {
  const {total_count, shipments} = await get<Orders>('/orders/search', {
    status,
    sort_by: 'ORDER_DATE',
  });
  return {total: total_count, items: shipments.flatMap(({orders}) => orders)};
}

interface Transactions {
  transactions: {title: string; amount: string; attributes: {key: string; value: string}[]}[];
  payments_summary: {settlement_amount: string};
}

interface Returns {
  returns: {requested_date: string; listing: {title: string}; order: {order_item_id: string}}[];
}

/** The payments of the overview and of two months, each with its order items. */
async function readPayments() {
  const {response} = await get<{
    response: {overview_details: {amount_details: {value: string; action_link: string}[]}[]};
  }>('/payments/overview');
  const {settlements} = await get<{settlements: {amount: string; action_link: string}[]}>(
    '/payments/settlements/',
    {
      start_date: dayjs().subtract(2, 'month').format('YYYY-MM-DD'),
      end_date: dayjs().format('YYYY-MM-DD'),
    },
  );
  const told = [
    ...response.overview_details.flatMap(({amount_details}) => amount_details),
    ...settlements.map(({amount, action_link}) => ({value: amount, action_link})),
  ];
  const links = new Map(told.map(({action_link, value}) => [action_link, numberIn(value)]));
  return Promise.all(
    [...links].map(async ([link, amount]) => {
      const {query} = parseDeeplink(link);
      const read = (service_type: string) =>
        get<Transactions>('/payments/transactions/', {...query, service_type});
      const items = (await read('order_item')).transactions.map(({title, attributes, ...row}) => ({
        id: title,
        amount: numberIn(row.amount),
        pieces: numberIn(attributes.find(({key}) => key === 'Pieces')?.value),
        soldOn: attributes.find(({key}) => key === 'Sold on')?.value,
      }));
      const services = await Promise.all(['warehouse', 'tvg', 'ads', 'tds'].map(read));
      const others = services.flatMap(({transactions}) => transactions);
      return {
        context: String(query.context),
        amount,
        items,
        others: others.map(row => numberIn(row.amount)),
      };
    }),
  );
}

/** The products that the marketplace gives some advice about: their stock, and what they sell in a month. */
async function readAdvice(view: 'pr.all' | 'ir.all', tag: string) {
  const tags = `{filter_type: "TEXT_MATCH", field_name: "tags", values: ["${tag}"]}`;
  const {advice} = await ask<{
    advice: {
      insights_list: {enriched_attributes: {stock: number; units_sale_of_product: number}}[];
    };
  }>(`
    advice: metrics_insightSearch(
      viewId: "${view}"
      searchFilters: {filter_by: [${tag && tags}]}
      pagination: {page_number: 0, page_size: 999}
    ) {insights_list {enriched_attributes {stock units_sale_of_product}}}
  `);
  return advice.insights_list.map(({enriched_attributes: {stock, units_sale_of_product}}) => ({
    stock,
    sold: units_sale_of_product,
  }));
}

type Marketplace = Awaited<ReturnType<typeof openMarketplace>>;

/** Figures that hang on the clock have been wrong at one hour only. */
describe.each([
  ['demo', '2027-01-01T00:10'],
  ['demo', '2026-10-31T23:30'],
  ['demo', '2026-12-22T15:59'],
  ['demo', '2028-02-29T16:01'],
  ['drawer', '2027-01-01T00:10'],
  ['smart', '2026-10-31T23:30'],
  ['payout', '2026-12-22T15:59'],
])('%s at %s', (account, clock) => {
  beforeEach(() => void jest.setSystemTime(new Date(clock)));

  test('reads the same of a sale wherever it looks', async () => {
    const marketplace = await openMarketplace(account);
    const {today, days} = await readHome();
    const amount = (some: typeof days) => sum(some.map(day => day.amount));
    const units = (some: typeof days) => sum(some.map(day => day.units));
    expect(days.at(-1)).toMatchObject({amount: today.amount, units: today.units});

    const week = days.slice(-7);
    expect(await readDashboard(marketplace)).toMatchObject({amount: amount(week)});
    const widget = await get<{primary_callout: string}>('/metrics/widget/SALES', {period: 7});
    expect(numberIn(widget.primary_callout)).toBe(units(week));
    const sinceSunday = days.slice(-1 - dayjs().day());
    expect(await readZentiq()).toMatchObject({
      Sales: amount(sinceSunday),
      Units: units(sinceSunday),
    });

    // Whatever was sold a week ago has arrived, and has its payment.
    const paid = (await readPayments()).flatMap(({items}) => items);
    expect(new Set(paid.map(({id}) => id)).size).toBe(paid.length);
    const piecesPaid = (day: dayjs.Dayjs) =>
      sum(paid.flatMap(item => (item.soldOn === day.format('D MMM YYYY') ? item.pieces : [])));
    const weekBefore = days.slice(0, 5);
    expect(weekBefore.map(({day}) => piecesPaid(day))).toEqual(weekBefore.map(day => day.units));
  });

  test('follows its parcels from the shelf to the bank, and back', async () => {
    const marketplace = await openMarketplace(account);
    const {today, late} = await readHome();
    const pending = await readOrders('PENDING');
    expect(today.to_pack + today.to_hand_over).toBe(pending.total);
    expect(late).toBe(pending.items.filter(({sla_breached}) => sla_breached).length);

    const payments = await readPayments();
    for (const {amount, items, others} of payments) {
      expect(sum([...items.map(item => item.amount), ...others])).toBeCloseTo(amount);
    }
    const outstanding = payments.filter(({context}) => context === 'outstanding');
    const onTheirWay = (await readOrders('SHIP')).items.map(item => item.order_item_id);
    expect(outstanding.flatMap(({items}) => items.map(({id}) => id)).sort()).toEqual(
      onTheirWay.sort(),
    );
    const paid = new Map(payments.flatMap(({items}) => items.map(({id, amount}) => [id, amount])));
    const arrived = (await readOrders('ARCHIVE')).items.flatMap(
      ({order_item_id, order_state_display}) =>
        order_state_display === 'Cancelled' ? [] : order_item_id,
    );
    expect(arrived.filter(id => !paid.has(id))).toEqual([]);

    const {returns} = await get<Returns>('/returns');
    const cameBack = returns.map(({order}) => order.order_item_id);
    expect(arrived.filter(id => cameBack.includes(id)).length).toBeLessThan(arrived.length / 5);
    expect(cameBack.filter(id => paid.get(id)! > 0)).toEqual([]);
    expect(cameBack.some(id => paid.has(id))).toBe(true);
    expect(new Set(returns.map(({listing}) => listing.title)).size).toBeGreaterThan(20);

    const askedSince = (day: dayjs.Dayjs) =>
      returns.filter(({requested_date}) => !dayjs(requested_date).isBefore(day)).length;
    const midnight = dayjs().startOf('day');
    expect(await readZentiq()).toMatchObject({Returns: askedSince(midnight.startOf('week'))});
    const returned = askedSince(midnight.subtract(6, 'day'));
    expect(await readDashboard(marketplace)).toMatchObject({returned});
  });

  test('takes claims for as long as its notice says', async () => {
    await openMarketplace(account);
    const {notifications} = await get<{
      notifications: {notification_title: string; notification_text: string}[];
    }>('/notification');
    const notice = notifications.find(known => known.notification_title === 'Return received?');
    const {offered} = await ask<{
      offered: {return_item_list: {completed_date: string; claim_eligible: boolean}[]};
    }>(`
      offered: getOrdersByFilter(pagination: {starting_page: "1", page_size: "999"}) {
        return_item_list {completed_date claim_eligible}
      }
    `);
    const lines = offered.return_item_list;
    const ages = lines.map(({completed_date}) => dayjs().diff(completed_date, 'day', true));
    expect(Math.max(...ages)).toBeLessThan(numberIn(notice?.notification_text));
    expect(lines.filter(({claim_eligible}) => claim_eligible).length).toBeGreaterThan(2);
  });

  test('gets advice that goes by its sales', async () => {
    await openMarketplace(account);
    const runningOut = await readAdvice('ir.all', '');
    expect(runningOut.length).toBeGreaterThan(4);
    expect(runningOut.filter(({stock, sold}) => stock >= 2 * sold)).toEqual([]);
    const best = await readAdvice('pr.all', 'TOP_PERFORMING');
    expect(Math.min(...best.map(({sold}) => sold))).toBeGreaterThan(10);
    const unsold = await readAdvice('pr.all', 'NON_MOVING');
    expect(new Set(unsold.map(({sold}) => sold))).toEqual(new Set([0]));
  });
});

test('on a Saturday the last seven days are the week of Zentiq', async () => {
  jest.setSystemTime(new Date('2026-10-31T12:00'));
  const marketplace = await openMarketplace('demo');
  const {amount, returned, inTime} = await readDashboard(marketplace);
  const figures = {Sales: amount, Returns: returned, 'Orders in time': inTime};
  expect(await readZentiq()).toMatchObject(figures);
});
