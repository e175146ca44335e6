import {registerPage} from '@/runtime/analytics';

export const targets = {
  BRAND_INPUT: 'BRAND_INPUT',
  RECENT_BRAND: 'RECENT_BRAND',
  SELECT_SUGGESTION_BRAND: 'SELECT_SUGGESTION_BRAND',
  CREATE_DRAFT: 'CONFIRM_NEXT',
  CHECK_BRAND: 'CHECK_BRAND',
};

export const tracker = registerPage('Listings', 'BrandApprovalCheck');
