import {registerPage} from '@/runtime/analytics';

export const targets = {
  SETTLEMENT_CALCULATOR: 'Control_Panel_Settlement_Calculator',
  ORVANTA_STORE: 'Control_Panel_Orvanta_Store',
  START_SELLING: 'Start_Selling',
  APPLY_BRAND_APPROVAL: 'Apply_Brand_Approval',
  APPLY_VERTICAL_APPROVAL: 'Apply_Vertical_Approval',
};

export const tracker = registerPage('Listings', 'Product_Details');
