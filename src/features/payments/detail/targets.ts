/*
 * Registers the transaction detail page with analytics once, when the module loads.
 */
import {registerPage} from '@/runtime/analytics';

export const tracker = registerPage('Payments', 'TransactionDetail');
