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
      load: () => import('@/features/payments/home/PaymentsHomeScreen'),
    },
    TransactionsList: {
      title: 'Transactions',
      path: 'transactions',
      load: () => import('@/features/payments/transactions/TransactionsListScreen'),
    },
    TransactionDetail: {
      title: 'Transaction',
      path: 'transactions/detail',
      load: () => import('@/features/payments/detail/TransactionDetailScreen'),
    },
    TransactionDetailOrder: {
      title: 'Transaction',
      path: 'transactions/detail/orderItem',
      load: () => import('@/features/payments/orderItem/TransactionDetailOrderScreen'),
    },
    FeeBreakup: {
      title: 'Fees',
      path: 'transactions/detail/fee_breakup',
      load: () => import('@/features/payments/feeBreakup/FeeBreakupScreen'),
    },
  },
};
