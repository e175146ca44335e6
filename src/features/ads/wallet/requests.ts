import {type WalletTransaction} from '@/kits/ads';
import {listMapConcatenator, MakeRequest, type Optional} from '@/runtime/net';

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

/** Moves money: sent once, whatever becomes of the reply. */
export const submitWalletTopupFromCODBalance = (amount: number) =>
  MakeRequest({method: 'post', changes: 'ads', path: 'pla/wallet/topup/cod', body: {amount}});

export const fetchWalletTopupPGEnabled = () =>
  MakeRequest<unknown>({path: 'pla/wallet/topup/pg/enabled'});

export const walletTopupPGInitiateAPI = (amount: number) =>
  MakeRequest<Optional<{redirect_url: string}> | null>({
    method: 'post',
    changes: 'nobody sees',
    path: 'pla/wallet/topup/pg/initiate',
    body: {amount},
  });
