import {registerPage} from '@/runtime/analytics';

/** Reports know the first tab by this spelling. */
export const targets = {
  OVERVIEW: 'Ovrview',
  PREVIOUS: 'Previous',
  FILTERS: 'PreviousPayments_Filters',
  NOTIFICATION: 'Notification',
  TRANSACTIONS: 'Transactions',
};

export const tracker = registerPage('Payments', 'PaymentsHome');
