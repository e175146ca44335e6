import {registerPage} from '@/runtime/analytics';

export const tracker = registerPage('Payments', 'TransactionDetailOrder');

/** Hears of every press on a part of the breakup. */
export const trackBreakup = (name: string, wasOpen: boolean): void =>
  tracker.target(`ViewTransactionBreakup_${name} ${wasOpen ? 'Collapse' : 'Expand'}`).click();
