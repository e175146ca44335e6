import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {openMarketplace} from '@test/openMarketplace';
import {openRoute} from '@test/renderFeature';
import {type PaymentsScreens} from '@/routes';
import {navigationRef, openURL, parseDeeplink} from '@/runtime/links';

jest.useFakeTimers();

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
  expect(screen.queryByText(amount)).toBeNull();
  await screen.findByText(/^Amount: ₹/);
  expect(marketplace.calls.map(({query}) => query)).toEqual([
    {context: 'next', settlement_type: 'postpaid', service_type: 'order_item', batch_size: '10'},
    {context: 'last', settlement_type: 'prepaid', service_type: 'order_item', batch_size: '10'},
  ]);
});

test('a crafted fee key turns the call to no other address', async () => {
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

const breakupOf = (text: string) => /param: "((?:[^"\\]|\\.)*)"/.exec(JSON.parse(text).query)?.[1];

interface OpenedPromotion {
  params: {screen: string; params: {deepLinkUrl: string; offerId: string}};
}

test('from an offer the way leads back to the breakup as it was, with the offers open', async () => {
  const marketplace = await openMarketplace('demo');
  const orderItem =
    'ovsellerapp://payments/transactions/detail/orderItem?' +
    'service_type=orderItem&param=OI43100321&settlement_type=postpaid&advice_id=ADV-NEXT-POSTPAID';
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
