import {registerPage} from '@/runtime/analytics';

export const targets = {FILTERS: 'Transactions_Filters', TRANSACTION_DETAIL: 'TransactionDetail'};

export const tracker = registerPage('Payments', 'TransactionsList');
