import {registerPage} from '@/runtime/analytics';

export const targets = {
  VIEW_TRANSACTION_BREAKUP: 'ViewTransactionBreakup',
  VIEW_ORDER_DETAILS: 'ViewOrderDetails',
};

export const tracker = registerPage('Payments', 'TransactionDetailOrder');
