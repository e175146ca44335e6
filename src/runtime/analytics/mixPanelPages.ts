/*
 * Translates our screen and page names into the names and categories that the Mixpanel client puts
 * on its events. A screen's own entry is tried first and the key made of screen and page after it;
 * without either the result is undefined.
 */
import {type TrackingEvent} from './types';

interface MixPanelPage {
  /** How the opening of the page is named. */
  visited: string;
  category: string;
  name: string;
}

/** What Mixpanel's reports call our pages; by screen, or by screen and page. */
const pages: Record<string, MixPanelPage | undefined> = {
  Homepage: {visited: 'V1 dashboard', category: 'COE', name: 'Homepage'},
  Payments: {visited: 'payments', category: 'Payment', name: 'Payments'},
  'Listings/Brand_Approval_Home': {
    visited: 'brand approval',
    category: 'Listing',
    name: 'Brand Approval',
  },
  'Listings/L0': {visited: 'listings', category: 'Listing', name: 'Listings'},
  Returns: {visited: 'returns', category: 'Fulfilment', name: 'Returns'},
  Orders: {visited: 'seller orders', category: 'Orders', name: 'Orders'},
  Promotions: {visited: 'OV promo', category: 'Listing', name: 'Promotions'},
  Growth: {visited: 'zentiq', category: 'Growth', name: 'Zentiq'},
  Price_Recommendations: {
    visited: 'pricing recommendation',
    category: 'Growth',
    name: 'Price Recommendation',
  },
};

/**
 * "Orders" matches whatever its page. "Listings" with "L1" finds nothing, and an entry for plain
 * "Listings" would hide `Listings/L0`.
 */
export const mixPanelPage = ({screen, page}: TrackingEvent): MixPanelPage | undefined =>
  pages[screen] ?? pages[`${screen}/${page}`];
