import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Alert} from 'react-native';
import {moment} from '@test/moment';
import {openMarketplace} from '@test/openMarketplace';
import {press} from '@test/press';
import {goTo, openRoute} from '@test/renderFeature';
import type * as FakeNetwork from '@/platform/__mocks__/network';
import {WebView} from '@/platform/WebView';
import {envConfig} from '@/runtime/config';
import {navigationRef} from '@/runtime/links';
import {resetAllUserStores} from '@/runtime/storage';
import {readAmount} from '../shared/readAmount';
import {beginPayment, hasPaymentArrived} from './bankPayment';
import {getPaymentURL, paymentEndAt} from './paymentEnd';
import {addFromCODBalance} from './requests';
import {
  getCampaignID,
  getReadableTxnDate,
  getTxnDate,
  getTxnTitle,
  getTxnType,
} from './transactions';

const {bringNetworkBack} = jest.requireMock<typeof FakeNetwork>('@/platform/network');

const current = () => navigationRef.getCurrentRoute()?.name;

/** Opens the wallet over the campaigns, as a campaign does that is short of money. */
async function openWallet() {
  const marketplace = await openMarketplace('demo');
  await openRoute('PLA', {screen: 'PLACampaignList'});
  await screen.findByText('Winter Bestsellers');
  // Much the same has come from the bank before.
  const params = {flow: 'ADD_MONEY', amount: 700} as const;
  await goTo('PLA', {screen: 'PLAWalletDetails', params});
  const sent = (path: string) => marketplace.calls.filter(call => call.path === path);
  return {marketplace, sent};
}

const COD = '/pla/wallet/topup/cod';

async function transfer(answer: object = {}) {
  const wallet = await openWallet();
  await press('ADD FROM COD BALANCE');
  await screen.findByText('₹18,400');
  const answered = moment();
  wallet.marketplace.next({path: COD, after: answered.comes, ...answer});
  fireEvent.press(screen.getAllByText('ADD MONEY').at(-1)!);
  await waitFor(() => expect(wallet.sent(COD)).toHaveLength(1));
  return {...wallet, answer: answered.come};
}

test('money that was moved although the answer got lost is not moved again', async () => {
  const {sent, answer} = await transfer({lose: 'answer'});
  answer();
  await screen.findByText('Wallet top up successful!');
  expect(sent(COD)).toHaveLength(1);
  expect(current()).toBe('PLACampaignList');
});

test('what the list of top-ups shows late is known by the balance', async () => {
  const {sent, answer, marketplace} = await transfer({lose: 'answer'});
  marketplace.next({path: 'wallet/transactions', body: {transactions: []}});
  answer();
  await screen.findByText('Wallet top up successful!');
  expect(sent(COD)).toHaveLength(1);
});

const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

test('whoever adds as much again once the first has arrived is asked, and not told that it is done', async () => {
  const question = jest.spyOn(Alert, 'alert');
  const {sent, answer} = await transfer();
  await wait(26);
  await press('CANCEL');
  answer();
  await press('ADD MONEY');
  fireEvent.changeText(await screen.findByLabelText('Enter Amount'), '700');
  await press('ADD FROM COD BALANCE');
  await wait(1);
  fireEvent.press(screen.getAllByText('ADD MONEY').at(-1)!);
  await waitFor(() => expect(question).toHaveBeenCalled());
  expect(question.mock.lastCall![1]).toBe('₹700 have arrived. Add another ₹700?');
  expect(screen.queryByText('Wallet top up successful!')).not.toBeOnTheScreen();
  expect(sent(COD)).toHaveLength(1);
});

test('a transfer that takes 31 seconds moves the money once', async () => {
  const {sent} = await transfer({after: undefined, delay: 31_000});
  await wait(26);
  await screen.findByText(/^No clear answer came/);
  await wait(6);
  await press('TRY AGAIN');
  await screen.findByText('Wallet top up successful!');
  expect(sent(COD)).toHaveLength(1);
});

test('a transfer that still doesn’t show is sent again only for a seller who wants another', async () => {
  const question = jest.spyOn(Alert, 'alert');
  const decide = (button: 'NO' | 'YES') =>
    act(async () => {
      const [, , buttons] = question.mock.lastCall!;
      buttons!.find(({text}) => text === button)!.onPress!();
    });
  const {sent, answer} = await transfer();
  await wait(26);
  await press('TRY AGAIN');
  await waitFor(() => expect(question).toHaveBeenCalled());
  expect(question.mock.lastCall![1]).toBe('₹700 may be on their way. Add another ₹700?');
  await decide('NO');
  await screen.findByText(/^No clear answer came/);
  expect(sent(COD)).toHaveLength(1);
  answer();
  await press('TRY AGAIN');
  await screen.findByText('Wallet top up successful!');
  expect(sent(COD)).toHaveLength(1);
});

test('a wallet that was never filled takes its first money', async () => {
  const marketplace = await openMarketplace('demo');
  marketplace.next({path: 'pla/wallet', body: {available_amount: 0}, times: 9});
  marketplace.next({path: 'wallet/transactions', body: {transactions: null}, times: 2});
  const {error} = await addFromCODBalance(500);
  expect(error).toBeUndefined();
});

test('a rupee that never left is not taken for one that has arrived', async () => {
  const marketplace = await openMarketplace('demo');
  marketplace.next({path: COD, lose: 'call'});
  expect((await addFromCODBalance(1)).error).toBeDefined();
});

test('what the bank has booked meanwhile is not taken for a transfer that never left', async () => {
  const marketplace = await openMarketplace('demo');
  marketplace.next({path: 'wallet/transactions', body: {transactions: []}});
  marketplace.next({path: 'wallet/transactions', body: {transactions: [paid]}});
  marketplace.next({path: COD, lose: 'call'});
  expect((await addFromCODBalance(paid.totalAmount)).error).toBeDefined();
});

test('a transfer goes on when its drawer is closed, and tells what became of it', async () => {
  const {answer} = await transfer();
  await press('CANCEL');
  answer();
  await screen.findByText('Wallet top up successful!');
  expect(current()).toBe('PLACampaignList');
});

const START = '/pla/wallet/topup/pg/initiate';

async function openBank() {
  const wallet = await openWallet();
  await press('ADD VIA NETBANKING');
  await screen.findByText(/ads-payment/);
  return wallet;
}

/** The bank's page leads there. */
const bankLeadsTo = (path: string) =>
  act(async () => {
    const {shouldLoad} = screen.UNSAFE_getByType(WebView).props;
    expect(shouldLoad?.(envConfig.DASHBOARD_ORIGIN + path)).toBe(false);
  });

const paid = {
  transactionId: 'PAID',
  operationType: 'TOPUP',
  totalAmount: 700,
  txnSplit: [{compartmentType: 'NET_BANKING'}],
};

test('a payment that has arrived later closes nothing that the seller has gone on to', async () => {
  await openBank();
  await bankLeadsTo('/payment/success?txn=1');
  await screen.findByText('Wallet Topup via NetBanking was Successful!');
  act(() => navigationRef.goBack());
  await goTo('PLA', {screen: 'PLACampaignSearch'});
  act(() => void jest.advanceTimersByTime(4000));
  expect(current()).toBe('PLACampaignSearch');
});

test('a payment that the seller has heard of does not stand in for the next one', async () => {
  const {marketplace, sent} = await openBank();
  marketplace.next({path: 'wallet/transactions', times: 9, body: {transactions: [paid]}});
  await bankLeadsTo('/payment/success');
  await screen.findByText('Wallet Topup via NetBanking was Successful!');
  act(() => void jest.advanceTimersByTime(4000));
  await goTo('PLA', {screen: 'PLAWalletDetails', params: {flow: 'ADD_MONEY', amount: 700}});
  await press('ADD VIA NETBANKING');
  await waitFor(() => expect(sent(START)).toHaveLength(2));
});

test('a payment that the bank books late is told by its amount, and replaces no other one', async () => {
  const {marketplace, sent} = await openBank();
  fireEvent.press(screen.getByLabelText('Back-Icon'));
  await screen.findByText('Your last Transaction has been cancelled!');
  await wait(4);
  fireEvent.changeText(screen.getByLabelText('Enter Amount'), '300');
  marketplace.next({path: 'wallet/transactions', body: {transactions: [paid]}});
  await press('ADD VIA NETBANKING');
  await screen.findByText('Wallet Topup via NetBanking was Successful! ₹700 were added.');
  await waitFor(() => expect(sent(START)).toHaveLength(2));
});

test('a payment is looked for again as soon as there is a network', async () => {
  const {marketplace} = await openBank();
  marketplace.next({path: 'wallet/transactions', status: 500, times: 2});
  fireEvent.press(screen.getByLabelText('Back-Icon'));
  await screen.findByText('Your balance will show whether your payment has arrived');
  marketplace.next({path: 'wallet/transactions', body: {transactions: [paid]}});
  await act(async () => bringNetworkBack());
  await screen.findByText('Wallet Topup via NetBanking was Successful!');
});

test('a payment that one seller has begun is not told to the next', async () => {
  const marketplace = await openMarketplace('demo');
  const answered = moment();
  marketplace.next({path: START, after: answered.comes});
  const beginning = beginPayment(700);
  await waitFor(() => expect(marketplace.calls.at(-1)?.path).toBe(START));
  resetAllUserStores();
  answered.come();
  await beginning;
  marketplace.next({path: 'wallet/transactions', body: {transactions: [paid]}});
  expect(await hasPaymentArrived()).toBeUndefined();
});

test('an old balance is not shown for the present one', async () => {
  const marketplace = await openMarketplace('demo');
  await openRoute('PLA', {screen: 'PLAWalletDetails'});
  await screen.findByText('₹4.25K');
  marketplace.next({path: 'pla/wallet', status: 500, times: 9});
  await press('TopupExpire - COD');
  act(() => navigationRef.goBack());
  await waitFor(() => expect(screen.queryByText('₹4.25K')).not.toBeOnTheScreen());
});

test('a payment that failed says why, and starts no other by itself', async () => {
  const {sent} = await openBank();
  await bankLeadsTo('/payment/failed?message=Card%20blocked');
  await screen.findByText('Card blocked');
  expect(sent(START)).toHaveLength(1);
  await press('RETRY');
  await waitFor(() => expect(sent(START)).toHaveLength(2));
});

test.each<[string, object, string]>([
  ['has arrived', {body: {transactions: [paid]}}, 'Wallet Topup via NetBanking was Successful!'],
  [
    'can’t be looked up',
    {status: 500, body: {}},
    'Your balance will show whether your payment has arrived',
  ],
  ['hasn’t arrived', {}, 'Your last Transaction has been cancelled!'],
])(
  'a seller who comes back from the bank by the way back: the money %s',
  async (_, reply, told) => {
    const {marketplace, sent} = await openBank();
    marketplace.next({path: 'wallet/transactions', times: 9, ...reply});
    fireEvent.press(screen.getByLabelText('Back-Icon'));
    await screen.findByText(told);
    expect(sent(START)).toHaveLength(1);
  },
);

test.each([
  ['', undefined],
  ['1,000', undefined],
  ['1 000', undefined],
  ['1e3', undefined],
  [' 100 ', 100],
  ['99.50', 99.5],
])('the typed amount "%s" is read as %s', (text, amount) => {
  expect(readAmount(text)).toBe(amount);
});

const {DASHBOARD_ORIGIN: dashboard, MARKETPLACE_ORIGIN: marketplace} = envConfig;

test.each([
  [`${dashboard}/payment/success?x=1`, {isPaid: true}],
  [`${dashboard}/payment/failed`, {isPaid: false, message: 'Payment Failed. Please try again'}],
  [`${marketplace}/pay?error=Timed%20out`, {isPaid: false, message: 'Timed out'}],
  [`${marketplace}/pay?error=`, undefined],
  [`${marketplace}.evil.test/pay?error=no`, undefined],
  [`https://bank.test/?next=${dashboard}/payment/success`, undefined],
])('the page %s means %o', (address, outcome) => {
  expect(paymentEndAt(address)).toEqual(outcome);
});

test.each(['//evil.test/pay', '.evil.test/pay', '@evil.test', '/\\evil.test', ''])(
  'the bank’s page is never opened at "%s"',
  path => expect(getPaymentURL(path)).toBeUndefined(),
);

test('a transaction is named for its campaign, or for where the money came from', () => {
  const refHash = '{"campaign_id":"C1","campaign_name":"Winter","date":"2026-12-20"}';
  const spend = {operationType: 'REDEEM', refHash, transactionDate: '2026-12-24'};
  expect(getTxnTitle(spend)).toBe('Winter');
  expect(getReadableTxnDate(getTxnDate(spend))).toBe('20 Dec 2026');
  expect(getCampaignID(spend)).toBe('C1');

  const split = ['COD', 'VOUCHER', 'FREE_CREDIT', 'COD'].map(compartmentType => ({
    compartmentType,
  }));
  expect(getTxnTitle({operationType: 'TOPUP', txnSplit: split})).toBe(
    'Topup - Free Credit, COD, VOUCHER',
  );
  const nameless = {...spend, refHash: '{"campaign_id":"C1"}', txnSplit: split.slice(0, 1)};
  expect(getTxnTitle(nameless)).toBe('Redeem - COD');
  expect(getTxnType(nameless)).toBe('DEBIT');
  expect(getCampaignID({refHash: 'no JSON'})).toBe('---');
});
