import dayjs, {type Dayjs} from 'dayjs';
import {Refusal} from '../../api';
import {type Area, type Call, File, type SellerCall} from '../../area';
import {isOpen, remember, type Market, type Shop} from '../../market';
import {pageOf} from '../../paging';
import {rupees} from '../../texts';
import {type Campaign, campaignsOf} from './campaigns';

type Source = 'FREE_CREDIT' | 'NET_BANKING' | 'COD';

interface Transaction {
  transactionId: string;
  transactionDisplayId: string;
  transactionDate: string;
  totalAmount: number;
  operationType: 'TOPUP' | 'REFUND' | 'BLOCK' | 'RELEASE' | 'TOPUP_EXPIRE' | 'REDEEM';
  refHash?: string;
  txnSplit: {compartmentType: Source; expiryDate?: string}[];
}

interface Wallet {
  funds: Record<Source, number>;
  /** What buyers have paid in cash, and the seller has not been paid yet. */
  cod: number;
  /** The latest first. */
  transactions: Transaction[];
  /** What has been taken for each campaign so far. */
  paid: Map<Campaign, number>;
}

const sources: Source[] = ['FREE_CREDIT', 'NET_BANKING', 'COD'];

const transaction = (
  number: number,
  operationType: Transaction['operationType'],
  totalAmount: number,
  date: Dayjs,
  about: Pick<Transaction, 'txnSplit' | 'refHash'>,
): Transaction => ({
  transactionId: `${operationType}-${number}`,
  transactionDisplayId: `txn${84000 + number}`,
  transactionDate: date.toISOString(),
  totalAmount,
  operationType,
  ...about,
});

const walletOf = remember((shop: Shop): Wallet => {
  const {seed} = shop.seller;
  const campaigns = campaignsOf(shop);
  const now = dayjs();
  const topUps = Array.from({length: isOpen(shop) ? 12 : 0}, (_, index) => {
    const date = now.subtract(index * 9 + 1, 'day');
    const source = sources[index % 3];
    const expiryDate = source === 'FREE_CREDIT' ? date.add(60, 'day').toISOString() : undefined;
    const operation = index === 5 ? 'TOPUP_EXPIRE' : index === 8 ? 'REFUND' : 'TOPUP';
    const txnSplit = [{compartmentType: source, expiryDate}];
    return transaction(index, operation, 500 + index * 250, date, {txnSplit});
  });
  const spends = campaigns
    .filter(({status}) => status !== 'DRAFT')
    .map((campaign, index) => {
      const date = now.subtract(index * 2 + 1, 'day');
      const refHash = JSON.stringify({
        campaign_id: campaign.id,
        campaign_name: campaign.name,
        date: date.subtract(1, 'day').toISOString(),
      });
      const txnSplit: Transaction['txnSplit'] = [{compartmentType: 'NET_BANKING'}];
      return transaction(100 + index, 'REDEEM', 120.5 + index * 35, date, {refHash, txnSplit});
    });
  return {
    ...(isOpen(shop)
      ? {
          funds: {FREE_CREDIT: 750, NET_BANKING: 2500 + 340 * seed, COD: 1000},
          cod: 18400 - 1250 * seed,
        }
      : {funds: {FREE_CREDIT: 0, NET_BANKING: 0, COD: 0}, cod: 0}),
    transactions: [...topUps, ...spends],
    paid: new Map(
      campaigns.map(campaign => [campaign, campaign.status === 'DRAFT' ? 0 : campaign.budget]),
    ),
  };
});

const available = ({funds}: Wallet) => sources.reduce((sum, source) => sum + funds[source], 0);

function topUp(shop: Shop, amount: number, source: Source): void {
  const wallet = walletOf(shop);
  wallet.funds[source] += amount;
  const txnSplit = [{compartmentType: source}];
  const number = 500 + wallet.transactions.length;
  wallet.transactions.unshift(transaction(number, 'TOPUP', amount, dayjs(), {txnSplit}));
}

export const paidFor = (shop: Shop, campaign: Campaign): number =>
  walletOf(shop).paid.get(campaign) ?? 0;

/** Takes what a campaign costs more than before; false when the wallet is short of it. */
export function payFor(shop: Shop, campaign: Campaign): boolean {
  const wallet = walletOf(shop);
  let due = Math.max(0, campaign.budget - paidFor(shop, campaign));
  if (due > available(wallet)) return false;
  for (const source of sources) {
    const taken = Math.min(due, wallet.funds[source]);
    wallet.funds[source] -= taken;
    due -= taken;
  }
  wallet.paid.set(campaign, campaign.budget);
  return true;
}

interface Payment {
  shop: Shop;
  amount: number;
  isPaid: boolean;
}

/** Payments at the bank, by the number in their address. */
const paymentsOf = remember((_: Market): Payment[] => []);

function readAmount({body}: SellerCall<{amount?: unknown}>): number {
  const {amount} = body;
  if (typeof amount === 'number' && amount >= 1) return amount;
  throw new Refusal(400, {message: 'This amount can’t be added'});
}

const htmlPage = (content: string) =>
  new File(
    'text/html',
    `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
    <title>Orvanta Payments</title><style>body{font:16px sans-serif;padding:24px;color:#212121}
    a{display:block;margin:16px 0;padding:14px;border-radius:4px;background:#2a55e5;color:#fff;text-align:center}</style>${content}`,
  );

/** The bank's page: what the seller does there decides where it leads. */
function bankPage({params, market}: Call): File {
  const payment = paymentsOf(market)[Number(params.id)];
  if (!payment) throw new Refusal(404, {message: 'There is no such payment'});
  return htmlPage(`<h1>Demo Bank</h1><p>Pay ${rupees(payment.amount)} to Orvanta Ads</p>
    <a href="/ads-payment/${params.id}/paid">PAY NOW</a>
    <a href="/payment/failed?message=${encodeURIComponent('The bank has declined the payment')}">DECLINE</a>`);
}

function bookPayment({params, market}: Call): File {
  const payment = paymentsOf(market)[Number(params.id)];
  if (payment && !payment.isPaid) {
    payment.isPaid = true;
    topUp(payment.shop, payment.amount, 'NET_BANKING');
  }
  return htmlPage('<script>location.replace("/payment/success")</script>');
}

/** What pays for the ads, and where it came from. */
export const wallet: Area = {
  sellerRoutes: {
    'GET /pla/wallet': ({shop}) => {
      const wallet = walletOf(shop);
      return {
        available_amount: available(wallet),
        wallet_items: sources.map(source => ({
          fund_source: source,
          available_amount: wallet.funds[source],
        })),
      };
    },
    'GET /pla/wallet/transactions': ({shop, query: {pageNo, pageSize, type}}) => {
      const isSpend = ({operationType}: Transaction) => operationType === 'REDEEM';
      const found = walletOf(shop).transactions.filter(
        entry => isSpend(entry) === (type === 'SPENDS'),
      );
      return {transactions: pageOf(found, Number(pageNo) + 1, pageSize).rows};
    },
    'GET /pla/cod/balance': ({shop}) => ({codBalance: String(walletOf(shop).cod)}),
    'POST /pla/wallet/topup/cod': (call: SellerCall<{amount?: unknown}>) => {
      const amount = readAmount(call);
      const wallet = walletOf(call.shop);
      if (amount > wallet.cod) throw new Refusal(400, {message: 'Not enough COD balance'});
      wallet.cod -= amount;
      topUp(call.shop, amount, 'COD');
      return {success: true};
    },
    'GET /pla/wallet/topup/pg/enabled': () => true,
    'POST /pla/wallet/topup/pg/initiate': (call: SellerCall<{amount?: unknown}>) => {
      const payments = paymentsOf(call.market);
      const amount = readAmount(call);
      payments.push({shop: call.shop, amount, isPaid: false});
      return {redirect_url: `/ads-payment/${payments.length - 1}`};
    },
  },
  publicRoutes: {
    'GET /dashboard/ads-payment/:id': bankPage,
    'GET /dashboard/ads-payment/:id/paid': bookPayment,
    'GET /dashboard/payment/success': () =>
      htmlPage('<h1>Payment successful</h1>You can close this page.'),
    'GET /dashboard/payment/failed': ({query}: Call) =>
      htmlPage(`<h1>Payment failed</h1>${(query.message ?? '').replace(/[<&]/g, '')}`),
  },
};
