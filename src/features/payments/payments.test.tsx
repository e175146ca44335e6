import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native';
import dayjs from 'dayjs';
import {FlatList} from 'react-native';
import {openMarketplace} from '@test/openMarketplace';
import {openRoute} from '@test/renderFeature';
import {type PaymentsScreens} from '@/routes';
import {navigationRef, openURL, parseDeeplink} from '@/runtime/links';
import {formatMonth} from '@/ui/format';
// Loads on first use; a first load takes longer than the test may.
import '@/ui/dates/MonthCalendar';
import {BankSettlement} from './orderItem/BankSettlement';

const open = <Name extends keyof PaymentsScreens>(name: Name, params?: PaymentsScreens[Name]) =>
  openRoute('Payments', {screen: name, params} as never);

const payment = (query: string) => `ovsellerapp://payments/transactions?${query}`;

test('a payment that is opened over another one shows its own transactions', async () => {
  const marketplace = await openMarketplace('demo');
  const next = payment('context=next&settlement_type=postpaid');
  await open('TransactionsList', {actionLink: next});
  await screen.findByText('NEXT PAYMENT : POSTPAID');
  const amount = (await screen.findByText(/^Amount: ₹/)).props.children.join('');

  act(() => openURL(payment('context=last&settlement_type=prepaid')));
  await screen.findByText('LAST PAYMENT : PREPAID');
  expect(screen.queryByText(amount)).not.toBeOnTheScreen();
  await screen.findByText(/^Amount: ₹/);
  expect(marketplace.calls.map(({query}) => query)).toEqual([
    {context: 'next', settlement_type: 'postpaid', service_type: 'order_item', batch_size: '10'},
    {context: 'last', settlement_type: 'prepaid', service_type: 'order_item', batch_size: '10'},
  ]);
});

test('an order item leads to its breakup with the period of the payment, an ad to its charges', async () => {
  await openMarketplace('demo');
  const period = {start_date: '2026-12-15', end_date: '2026-12-29'};
  const query = new URLSearchParams({context: 'next', settlement_type: 'postpaid', ...period});
  await open('TransactionsList', {actionLink: payment(query.toString())});
  fireEvent.press((await screen.findAllByText(/^OI\d+$/))[0]);
  await screen.findByText('Bank Settlement');
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({
    context: 'next',
    startDate: '2026-12-15',
    endDate: '2026-12-29',
  });

  act(() => navigationRef.goBack());
  fireEvent.press(await screen.findByLabelText(/^Transactions:/));
  fireEvent.press(await screen.findByText('Ads'));
  fireEvent.press(await screen.findByText('For: Winter Bestsellers campaign'));
  await screen.findByText('Marketplace Fees');
});

test('a sale and what is taken back of it are two lines', async () => {
  const marketplace = await openMarketplace('demo');
  const transactions = ['500', '-120'].map(amount => ({title: 'OI1', amount}));
  marketplace.next({path: 'payments/transactions/', body: {transactions, has_more: false}});
  await open('TransactionsList', {actionLink: payment('context=next')});
  expect(await screen.findAllByText('OI1')).toHaveLength(2);
});

test('days and pieces of a transaction are not told as rupees', async () => {
  const marketplace = await openMarketplace('demo');
  const pieces = [{values: ['Pune', 3, 40]}, {values: ['Total', 3, 1180], summary: true}];
  const fees = [{values: ['Fees', '-118.00'], summary: true}];
  const response = {cards: [{rows: pieces}, {rows: fees}]};
  marketplace.next({path: 'payments/transactions/details/', body: {response}});
  await open('TransactionDetail', {actionLink: payment('service_type=warehouse')});
  await screen.findByText('40');
  screen.getByText('1.2K');
  screen.getByText('-₹118');
});

test('each amount of a payment leads to its own transactions', async () => {
  await openMarketplace('demo');
  await open('PaymentsHome');
  fireEvent.press((await screen.findAllByText(/^Prepaid/))[0]);
  await screen.findByText('NEXT PAYMENT : PREPAID');
});

test('what can be claimed from the tax office has a line, and its own amount', () => {
  const credits = {input_gst_credits: 17.57, income_tax_credits: 12.5};
  const {rerender} = render(<BankSettlement breakup={{net_amount: -50, ...credits}} />);
  const texts = () => screen.getAllByText(/./).map(({props}) => [props.children].flat().join(''));
  expect(texts()).toEqual([
    'Bank Settlement',
    '-₹50',
    'Input GST + TCS Credits',
    '₹17.57',
    'Income Tax Credits (TDS)',
    '₹12.50',
  ]);
  rerender(<BankSettlement breakup={{net_amount: -50, ...credits, input_gst_credits: 0}} />);
  expect(screen.queryByText('Input GST + TCS Credits')).not.toBeOnTheScreen();
});

test('a crafted fee key turns the call to no other address', async () => {
  // Nothing answers it.
  jest.spyOn(console, 'error').mockImplementationOnce(() => {});
  const {calls} = await openMarketplace('demo');
  const key = '../../../user/logout?a=1';
  const link = `ovsellerapp://payments/x?fee_key=${encodeURIComponent(key)}`;
  await open('FeeBreakup', {actionLink: link});
  const path = `/payments/transactions/details/fee_breakup/${encodeURIComponent(key)}`;
  await waitFor(() => expect(calls).toContainEqual(expect.objectContaining({path})));
});

test('an overview that failed is asked for again when the seller comes back', async () => {
  const marketplace = await openMarketplace('demo');
  marketplace.next({path: 'payments/overview', status: 500, body: {}});
  await open('PaymentsHome');
  await screen.findByText('Something went wrong, please try again after some time');
  act(() => openURL(payment('context=last')));
  await screen.findByText(/^LAST PAYMENT/);
  act(() => navigationRef.goBack());
  await screen.findByText('Next Payment');
});

test('earlier payments are those of the chosen month, also on the second page, or of the days picked', async () => {
  const {calls} = await openMarketplace('demo');
  await open('PaymentsHome');
  fireEvent.press(await screen.findByRole('tab', {name: 'PREVIOUS PAYMENTS'}));
  fireEvent.press(await screen.findByLabelText(/^Period:/));
  fireEvent.press((await screen.findAllByRole('menuitem'))[1]);
  const month = dayjs().subtract(1, 'month');
  const start_date = month.startOf('month').format('YYYY-MM-DD');
  const end_date = month.endOf('month').format('YYYY-MM-DD');
  const asked = () => calls.filter(({path}) => path === '/payments/settlements/').at(-1)?.query;
  await waitFor(() => expect(asked()).toEqual({start_date, end_date, batch_size: '10'}));
  await waitFor(() => expect(screen.getAllByText(/^Cleared on:/)).toHaveLength(10));
  await act(async () => screen.UNSAFE_getAllByType(FlatList).at(-1)!.props.onEndReached());
  expect(asked()).toEqual({start_date, end_date, batch_size: '10', page_id: '10'});

  fireEvent.press(screen.getByLabelText(/^Period:/));
  fireEvent.press((await screen.findAllByRole('menuitem')).at(-1)!);
  await screen.findByText('Choose the first day');
  await screen.findByText('10');
  act(() => jest.advanceTimersByTime(300));
  ['10', '10', 'APPLY'].forEach(name => fireEvent.press(screen.getByText(name)));
  const day = dayjs().format('YYYY-MM-10');
  await waitFor(() => expect(asked()).toMatchObject({start_date: day, end_date: day}));
});

const orderItem =
  'ovsellerapp://payments/transactions/detail/orderItem?' +
  'service_type=orderItem&param=OI43100321&settlement_type=postpaid&advice_id=ADV-NEXT-POSTPAID';

test.each([
  ['PaymentsHome', 'payments/overview', 'Next Payment'],
  ['TransactionDetailOrder', 'Payments_TransactionBreakUp_OrderItem', 'Bank Settlement'],
] as const)('when %s failed, "RETRY" asks again', async (screenName, path, text) => {
  const marketplace = await openMarketplace('demo');
  marketplace.next({path, status: 500, body: {}});
  await open(screenName, {actionLink: orderItem});
  fireEvent.press(await screen.findByText('RETRY'));
  await screen.findByText(text);
});

const breakupOf = (text: string) => /param: "((?:[^"\\]|\\.)*)"/.exec(JSON.parse(text).query)?.[1];

interface OpenedPromotion {
  params: {screen: string; params: {deepLinkUrl: string; offerId: string}};
}

test('from an offer the way leads back to the breakup as it was, with the offers open', async () => {
  const marketplace = await openMarketplace('demo');
  await open('TransactionDetailOrder', {
    actionLink: orderItem,
    context: 'next',
    startDate: '2026-12-15',
    endDate: '2026-12-29',
  });
  fireEvent.press(await screen.findByText('Order Item Value'));
  fireEvent.press(screen.getByText('View Offers'));
  const dispatch = jest.spyOn(navigationRef, 'dispatch').mockImplementationOnce(() => {});
  fireEvent.press(await screen.findByText(/^Winter Store/));
  await waitFor(() => expect(dispatch).toHaveBeenCalled());
  const {payload} = dispatch.mock.calls[0][0] as {payload: OpenedPromotion};
  expect(payload.params.screen).toBe('PromotionDetail');

  const {deepLinkUrl, offerId} = payload.params.params;
  expect(parseDeeplink(deepLinkUrl).query).toEqual({
    source: 'promotions',
    actionLink: orderItem,
    offerId,
    context: 'unsettled',
    startDate: '2026-12-15',
    endDate: '2026-12-29',
  });
  act(() => openURL(deepLinkUrl));
  await screen.findByText('2 Offers applied on this product');
  const asked = marketplace.calls.map(({text}) => text && breakupOf(text)).filter(Boolean);
  expect(asked).toEqual(['OI43100321']);
});

test('an order item id cannot end the text that it stands in', async () => {
  const {calls} = await openMarketplace('demo');
  const id = 'OI1") {x} #\\';
  await open('TransactionDetailOrder', {actionLink: `x?param=${encodeURIComponent(id)}`});
  await screen.findByText('Something went wrong. Please try again later');
  expect(JSON.parse(`"${breakupOf(calls[0].text)}"`)).toBe(id);
});

test.each([
  ['TransactionsList', /^Transactions:/, 'Ads', 'payments/transactions/'],
  ['PaymentsHome', /^Period:/, formatMonth(dayjs().subtract(1, 'month')), '/settlements/'],
] as const)(
  'in %s a choice that fails leaves the way to the others',
  async (name, menu, choice, path) => {
    const marketplace = await openMarketplace('demo');
    await open(name, {actionLink: payment('context=next&settlement_type=postpaid')});
    if (name === 'PaymentsHome') fireEvent.press(await screen.findByRole('tab', {name: /^PREV/}));
    fireEvent.press(await screen.findByLabelText(menu));
    marketplace.next({path, status: 500});
    fireEvent.press(await screen.findByText(choice));
    await screen.findByText('Retry');
    screen.getByLabelText(menu);
  },
);
