import {type Area} from './area';

export type PaymentsScreens = {
  PaymentsHome: object | undefined;
  TransactionsList: object | undefined;
  TransactionDetail: object | undefined;
  TransactionDetailOrder: object | undefined;
  FeeBreakup: object | undefined;
};

/** What the seller is paid, and how it comes about. */
export const payments: Area<PaymentsScreens> = {
  path: 'payments',
  screens: {
    PaymentsHome: {title: 'Payments', path: ''},
    TransactionsList: {title: 'Transactions', path: 'transactions'},
    TransactionDetail: {title: 'Transaction', path: 'transactions/detail'},
    TransactionDetailOrder: {title: 'Transaction', path: 'transactions/detail/orderItem'},
    FeeBreakup: {title: 'Fees', path: 'transactions/detail/fee_breakup'},
  },
};
