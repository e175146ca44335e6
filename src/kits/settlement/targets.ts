import {registerPage} from '@/runtime/analytics';

export const targets = {
  MARKET_PLACE: 'MARKET_PLACE',
  SURELANE: 'Surelane',
  FULFILLMENT_TYPE: 'Fulfillment_Channel',
  COMMISSION_TYPE: 'Commission_Type',
  PAYMENT_TYPE: 'Payment_Type',
  COMMISSION_BREAKUP: 'Commission_Breakup',
} as const;

export const tracker = registerPage('Listings', 'Settlement_Calculator');
