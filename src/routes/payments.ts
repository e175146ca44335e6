import {type Area} from './area';

/** A payment's link, as the server writes it, names what a screen shows. */
interface OfPayment {
  actionLink?: string;
}

export type PaymentsScreens = {
  PaymentsHome: undefined;
  TransactionsList: OfPayment | undefined;
  TransactionDetail: OfPayment | undefined;
  TransactionDetailOrder:
    | (OfPayment & {
        context?: string;
        startDate?: string;
        endDate?: string;
        /** "promotions" for a seller who comes back from the offer with this id. */
        source?: string;
        offerId?: string;
      })
    | undefined;
  FeeBreakup: OfPayment | undefined;
};

/** What the seller is paid, and how it comes about. */
export const payments: Area<PaymentsScreens> = {
  path: 'payments',
  screens: {
    PaymentsHome: {
      title: 'Payments',
      path: '',
      load: async () =>
        (await import('@/features/payments/home/PaymentsHomeScreen')).PaymentsHomeScreen,
    },
    TransactionsList: {
      title: 'Transactions',
      path: 'transactions',
      load: async () =>
        (await import('@/features/payments/transactions/TransactionsListScreen'))
          .TransactionsListScreen,
    },
    TransactionDetail: {
      title: 'Transaction',
      path: 'transactions/detail',
      load: async () =>
        (await import('@/features/payments/detail/TransactionDetailScreen'))
          .TransactionDetailScreen,
    },
    TransactionDetailOrder: {
      title: 'Transaction',
      path: 'transactions/detail/orderItem',
      load: async () =>
        (await import('@/features/payments/orderItem/TransactionDetailOrderScreen'))
          .TransactionDetailOrderScreen,
    },
    FeeBreakup: {
      title: 'Fees',
      path: 'transactions/detail/fee_breakup',
      load: async () =>
        (await import('@/features/payments/feeBreakup/FeeBreakupScreen')).FeeBreakupScreen,
    },
  },
};
