import {type WalletFundSource, type WalletTransaction} from '@/kits/ads';
import {dataOf, listMapConcatenator, MakeRequest, type Optional} from '@/runtime/net';

type TransactionsPage = Optional<{transactions: WalletTransaction[]}>;

export type TransactionKind = 'TOPUPS' | 'SPENDS';

const PAGE_SIZE = 10;

/** The server counts these pages from 0. */
export const fetchWalletTransactions = (page: number, {type}: {type: TransactionKind}) =>
  MakeRequest<TransactionsPage>({
    path: 'pla/wallet/transactions',
    params: {pageNo: page - 1, pageSize: PAGE_SIZE, type},
  });

export const walletTransactions = {
  concatenator: listMapConcatenator({
    getList: (page: TransactionsPage) => page.transactions,
    getItemId: (transaction: WalletTransaction) => transaction.transactionId ?? '',
    pageSize: PAGE_SIZE,
  }),
};

export const fetchCODBalance = () =>
  MakeRequest<Optional<{codBalance: number | string}>>({path: 'pla/cod/balance'});

/**
 * Looks at the wallet before money goes there. What it resolves with tells whether it has arrived;
 * nothing where the wallet couldn't be read.
 */
export async function watchTopUps(source: WalletFundSource, amount: number) {
  const fetchTopUps = () => fetchWalletTransactions(1, {type: 'TOPUPS'});
  // Taxes may have been taken from it, or a bonus added.
  const isLike = ({operationType, totalAmount, txnSplit}: WalletTransaction) =>
    operationType === 'TOPUP' &&
    !!txnSplit?.some(({compartmentType}) => compartmentType === source) &&
    Math.abs(Number(totalAmount) - amount) < amount / 2;

  const {data} = await fetchTopUps();
  const before = new Set(data?.transactions?.map(({transactionId}) => transactionId));
  const hasArrived = async (): Promise<boolean> =>
    !!dataOf(await fetchTopUps()).transactions?.some(
      txn => isLike(txn) && !before.has(txn.transactionId),
    );
  return data && hasArrived;
}

/** Moves money that buyers have paid in cash into the wallet. */
export const addFromCODBalance = async (amount: number) =>
  MakeRequest({
    method: 'post',
    changes: 'ads',
    path: 'pla/wallet/topup/cod',
    body: {amount},
    isDone: await watchTopUps('COD', amount),
  });

export const fetchWalletTopupPGEnabled = () =>
  MakeRequest<unknown>({path: 'pla/wallet/topup/pg/enabled'});

/** Begins a payment at the bank. One that nobody goes on with costs nothing, so it may be sent twice. */
export const startPayment = (amount: number) =>
  MakeRequest<Optional<{redirect_url: string}> | null>({
    method: 'post',
    changes: 'nothing',
    path: 'pla/wallet/topup/pg/initiate',
    body: {amount},
  });
