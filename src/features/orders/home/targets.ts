import {registerPage} from '@/runtime/analytics';

export const targets = {
  SEARCH: 'Search',
  DOWNLOAD_MANIFEST: 'DOWNLOAD_MANIFEST',
  SORT_MENU: 'SORT_MENU',
};

export const tracker = registerPage('Orders', 'OrdersTabs');
