import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {moment} from '@test/moment';
import {openMarketplace} from '@test/openMarketplace';
import {openRoute} from '@test/renderFeature';
import {WebView} from '@/platform/WebView';
import {envConfig} from '@/runtime/config';
import {navigationRef} from '@/runtime/links';
import {readAmount} from '../shared/readAmount';
import {getPaymentURL, paymentOutcome} from './paymentOutcome';
import {
  getCampaignID,
  getReadableTxnDate,
  getTxnDate,
  getTxnTitle,
  getTxnType,
} from './transactions';

jest.useFakeTimers();

const pressText = async (text: string) => fireEvent.press(await screen.findByText(text));
const current = () => navigationRef.getCurrentRoute()?.name;

/** Opens the wallet over the campaigns, as a campaign that is short of money does. */
async function openWallet(onSuccess = jest.fn()) {
  const marketplace = await openMarketplace('demo');
  await openRoute('PLA', {screen: 'PLACampaignList'});
  await screen.findByText('Winter Bestsellers');
  const params = {flow: 'ADD_MONEY', amount: 500, onSuccess} as const;
  act(() => navigationRef.navigate('PLA', {screen: 'PLAWalletDetails', params}));
  const sent = (path: string) => marketplace.calls.filter(call => call.path === path);
  return {marketplace, onSuccess, sent};
}

const COD = '/pla/wallet/topup/cod';

const walletWith = (amount: number) => ({
  available_amount: amount,
  wallet_items: [{fund_source: 'COD', available_amount: amount}],
});

async function transferWithoutReply(balances: number[]) {
  const wallet = await openWallet();
  await pressText('ADD FROM COD BALANCE');
  await screen.findByText('₹18,400');
  wallet.marketplace.next({path: COD, status: 0});
  for (const amount of balances) {
    wallet.marketplace.next({path: 'pla/wallet', body: walletWith(amount)});
  }
  fireEvent.press(screen.getAllByText('ADD MONEY').at(-1)!);
  return wallet;
}

test('money that was moved although the answer got lost is not moved again', async () => {
  const {sent, onSuccess} = await transferWithoutReply([1000, 1500]);
  await screen.findByText('Wallet top up successful!');
  expect(sent(COD)).toHaveLength(1);
  expect(onSuccess).toHaveBeenCalledTimes(1);
  expect(current()).toBe('PLACampaignList');
});

test('"TRY AGAIN" first looks whether the money has come meanwhile', async () => {
  const {sent, marketplace} = await transferWithoutReply([1000, 1000]);
  await screen.findByText(/^No .*, please try another option$/);
  marketplace.next({path: 'pla/wallet', status: 500, body: {}});
  marketplace.next({path: 'pla/wallet', body: walletWith(1500), times: 2});
  await pressText('TRY AGAIN');
  await screen.findByText('Something went wrong, please try another option');
  await pressText('TRY AGAIN');
  await screen.findByText('Wallet top up successful!');
  expect(sent(COD)).toHaveLength(1);
});

test('a transfer goes on when its drawer is closed, and tells what became of it', async () => {
  const {marketplace, onSuccess, sent} = await openWallet();
  await pressText('ADD FROM COD BALANCE');
  await screen.findByText('₹18,400');
  const answer = moment();
  marketplace.next({path: COD, after: answer.comes});
  fireEvent.press(screen.getAllByText('ADD MONEY').at(-1)!);
  await waitFor(() => expect(sent(COD)).toHaveLength(1));
  await pressText('CANCEL');
  answer.come();
  await screen.findByText('Wallet top up successful!');
  expect(onSuccess).toHaveBeenCalledTimes(1);
});

/** The bank's page leads there. */
const bankLeadsTo = (path: string) =>
  act(() => {
    const {shouldLoad} = screen.UNSAFE_getByType(WebView).props;
    expect(shouldLoad?.(envConfig.DASHBOARD_ORIGIN + path)).toBe(false);
  });

test('a payment counts at once, and later closes nothing that the seller has gone on to', async () => {
  const {onSuccess} = await openWallet();
  await pressText('ADD VIA NETBANKING');
  await screen.findByText(/ads-payment/);
  await bankLeadsTo('/payment/success?txn=1');
  await screen.findByText('Wallet Topup via NetBanking was Successful!');
  expect(onSuccess).toHaveBeenCalledTimes(1);
  act(() => navigationRef.goBack());
  act(() => navigationRef.navigate('PLA', {screen: 'PLACampaignSearch'}));
  act(() => void jest.advanceTimersByTime(4000));
  expect(current()).toBe('PLACampaignSearch');
});

test('a payment that failed says why, and starts no other by itself', async () => {
  const {sent} = await openWallet();
  await pressText('ADD VIA NETBANKING');
  await screen.findByText(/ads-payment/);
  await bankLeadsTo('/payment/failed?message=Card%20blocked');
  await screen.findByText('Card blocked');
  expect(sent('/pla/wallet/topup/pg/initiate')).toHaveLength(1);
  await pressText('RETRY');
  await waitFor(() => expect(sent('/pla/wallet/topup/pg/initiate')).toHaveLength(2));
});

test('a payment that the bank has booked is not asked for again, though its page says it failed', async () => {
  const {marketplace, onSuccess} = await openWallet();
  await pressText('ADD VIA NETBANKING');
  await screen.findByText(/ads-payment/);
  const wallet_items = [{fund_source: 'NET_BANKING', available_amount: 3000}];
  marketplace.next({path: 'pla/wallet', body: {available_amount: 3000, wallet_items}});
  await bankLeadsTo('/payment/failed');
  await screen.findByText('Wallet Topup via NetBanking was Successful!');
  expect(onSuccess).toHaveBeenCalledTimes(1);
});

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
  expect(paymentOutcome(address)).toEqual(outcome);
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
