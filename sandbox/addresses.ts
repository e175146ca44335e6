import appConfig from '../app.config';

/** The seller web dashboard listens one port above the app, so that the two are not one origin. */
export function dashboardOrigin(appOrigin: string): string {
  const url = new URL(appOrigin);
  url.port = String(Number(url.port) + 1);
  return url.origin;
}

export const staticHost = (appOrigin: string): string => `${dashboardOrigin(appOrigin)}/static`;

/** The marketplace as buyers see it. */
export const shopHost = (appOrigin: string): string => `${dashboardOrigin(appOrigin)}/shop`;

/** Opens a place in the app, as `orders?tab=pending`. */
export const appLink = (path: string): string => `${appConfig.scheme}://${path}`;

/** Where the app shows one order, one listing, and first what has to leave first. */
export const orderPath = (shipmentId: string) => `orders/detail?shipmentID=${shipmentId}`;
export const listingPath = (id: string) => `listings/detail?listing_id=${id}`;
export const urgentOrders = 'orders?tab=pending&sort_by=DISPATCH_BY_DATE';
