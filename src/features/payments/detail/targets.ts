import {registerPage} from '@/runtime/analytics';

export const targets = {FEE_BREAKUP: 'FeeBreakup', VIEW_ORDER_DETAILS: 'ViewOrderDetails'};

export const tracker = registerPage('Payments', 'TransactionDetail');
