import {fetchWallet, type WalletFundSource, type WalletTransaction} from '@/kits/ads';
import {dataOf, listMapConcatenator, MakeRequest, type Optional} from '@/runtime/net';
import {rupees} from '@/ui/format';

type TransactionsPage = Optional<{transactions: WalletTransaction[]}>;

export type TransactionKind = 'TOPUPS' | 'SPENDS';

const PAGE_SIZE = 10;

/** The server counts these pages from 0. */
export const fetchWalletTransactions = (page: number, {type}: {type: TransactionKind}) =>
  MakeRequest<TransactionsPage>({
    path: 'pla/wallet/transactions',
    params: {pageNo: page - 1, pageSize: PAGE_SIZE, type},
  });

export const joinTransactions = listMapConcatenator({
  getList: (page: TransactionsPage) => page.transactions,
  getItemId: (transaction: WalletTransaction) => transaction.transactionId ?? '',
  pageSize: PAGE_SIZE,
});

export const fetchCODBalance = () =>
  MakeRequest<Optional<{codBalance: number | string}>>({path: 'pla/cod/balance'});

/** Money on its way into the wallet. */
export interface TopUp {
  source: WalletFundSource;
  amount: number;
  /** The wallet before; null where it couldn't be read. */
  before: WalletState | null;
}

interface WalletState {
  /** By their ids. */
  topUps: (string | null | undefined)[];
  /** What is in the wallet from the source. */
  balance: number;
}

async function readWallet(source: WalletFundSource) {
  const [page, wallet] = await Promise.all([
    fetchWalletTransactions(1, {type: 'TOPUPS'}),
    fetchWallet(),
  ]);
  const transactions = dataOf(page).transactions ?? [];
  const item = dataOf(wallet).wallet_items?.find(({fund_source}) => fund_source === source);
  return {transactions, balance: item?.available_amount ?? 0};
}

export async function lookAtWallet(source: WalletFundSource): Promise<WalletState> {
  const {transactions, balance} = await readWallet(source);
  return {topUps: transactions.map(({transactionId}) => transactionId), balance};
}

/** The tax on advertising may have been taken from what arrives, and the rest be rounded. */
const isAmount = (sum: number, amount: number): boolean =>
  sum > 0 && sum < amount + 0.01 && sum > amount / 1.18 - 1;

/** Rejects while nobody can tell. */
export async function hasArrived({source, amount, before}: TopUp): Promise<boolean> {
  if (!before) throw new Error('Nobody knows what was there before');
  const {transactions, balance} = await readWallet(source);
  return (
    // The list of top-ups may be late.
    isAmount(balance - before.balance, amount) ||
    transactions.some(
      ({transactionId, operationType, totalAmount, txnSplit}) =>
        operationType === 'TOPUP' &&
        txnSplit?.some(({compartmentType}) => compartmentType === source) &&
        isAmount(Number(totalAmount), amount) &&
        !before.topUps.includes(transactionId),
    )
  );
}

/** Moves money that buyers have paid in cash into the wallet. */
export function addFromCODBalance(amount: number, isRetry = false) {
  return MakeRequest({
    method: 'post',
    changes: 'ads',
    path: 'pla/wallet/topup/cod',
    body: {amount},
    once: {
      name: 'money from the COD balance',
      look: () => lookAtWallet('COD'),
      isDone: (before: WalletState, sent: {amount: number}) =>
        hasArrived({source: 'COD', amount: sent.amount, before}),
      question: (hasArrived, sent: {amount: number}) =>
        `${rupees(sent.amount)} ${hasArrived ? 'have arrived' : 'may be on their way'}. Add another ${rupees(amount)}?`,
      isRetry,
    },
  });
}

export const fetchWalletTopupPGEnabled = () =>
  MakeRequest<unknown>({path: 'pla/wallet/topup/pg/enabled'});

/** Begins a payment at the bank. One that nobody goes on with costs nothing. */
export const startPayment = (amount: number) =>
  MakeRequest<Optional<{redirect_url: string}> | null>({
    method: 'post',
    changes: 'nothing if sent twice',
    path: 'pla/wallet/topup/pg/initiate',
    body: {amount},
  });
