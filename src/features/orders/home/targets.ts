import {registerPage} from '@/runtime/analytics';

export const targets = {
  SEARCH: 'Search',
  TRACK_SHIPMENT_BUTTON: 'TRACK_SHIPMENT_BUTTON',
  INVOICE_DETAILS_BUTTON: 'INVOICE_DETAILS_BUTTON',
  DOWNLOAD_MANIFEST: 'DOWNLOAD_MANIFEST',
  SORT_MENU: 'SORT_MENU',
};

export const tracker = registerPage('Orders', 'OrdersTabs');
