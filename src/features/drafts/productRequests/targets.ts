import {registerPage} from '@/runtime/analytics';

export const tracker = registerPage('Listings', 'OFFSTORE_LISTING');

export const targets = {
  LISTING_SEARCH: 'Listing_Campaign_Search',
  STATUS_CHIP: 'Status_Chip',
  CONFIRM_DELETE: 'Confirm_Delete',
} as const;
