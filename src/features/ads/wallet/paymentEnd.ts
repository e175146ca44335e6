import {type PaymentEnd} from '@/routes';
import {envConfig} from '@/runtime/config';
import {urlParser} from '@/runtime/links';

/** What a page that the bank leads to says of the payment; nothing while it goes on. */
export function paymentEndAt(address: string): PaymentEnd | undefined {
  const {origin, pathname, query} = urlParser.parse(address);
  const isAt = (path: string) => origin === envConfig.DASHBOARD_ORIGIN && pathname === path;
  if (isAt('/payment/success')) return {isPaid: true};
  if (isAt('/payment/failed')) {
    return {isPaid: false, message: query.message || 'Payment Failed. Please try again'};
  }
  if (origin === envConfig.MARKETPLACE_ORIGIN && query.error) {
    return {isPaid: false, message: query.error};
  }
  return undefined;
}

/** The bank's page begins on the main site. Undefined for a path that would lead elsewhere. */
export const getPaymentURL = (redirectUrl: string | null | undefined): string | undefined =>
  redirectUrl && /^\/(?![/\\])/.test(redirectUrl)
    ? envConfig.MARKETPLACE_ORIGIN + redirectUrl
    : undefined;
