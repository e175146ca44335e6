import {registerPage} from '@/runtime/analytics';

export const targets = {
  VIEW_TRANSACTION_BREAKUP: 'ViewTransactionBreakup',
  VIEW_ORDER_DETAILS: 'ViewOrderDetails',
};

export const tracker = registerPage('Payments', 'TransactionDetailOrder');

/** Hears of every press on a part of the breakup. */
export const trackBreakup = (name: string, wasOpen: boolean): void =>
  tracker
    .target(`${targets.VIEW_TRANSACTION_BREAKUP}_${name} ${wasOpen ? 'Collapse' : 'Expand'}`)
    .click();
