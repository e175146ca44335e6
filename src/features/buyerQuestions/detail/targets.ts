import {registerPage} from '@/runtime/analytics';

export const targets = {
  SUBMIT: 'Submit',
  EDIT: 'Edit',
  FLAG: 'Flag',
  UNFLAG: 'Unflag',
  NEXT: 'Next',
  PREV: 'Prev',
  VIEW_ON_OV: 'View_On_Orvanta',
  VIEW_LISTINGS: 'View_Listings',
  PRODUCT_THUMBNAIL: 'Product_Thumbnail',
  SNACKBAR_CLOSE: 'Snackbar_Close',
} as const;

export const tracker = registerPage('BuyerQns', 'L1');
