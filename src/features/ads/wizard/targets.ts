import {registerPage} from '@/runtime/analytics';

export const targets = {
  Close: 'Close',
  SelectListingsNext: 'SelectListings_NEXT',
  BudgetingPrevious: 'Budgeting_PREVIOUS',
  BudgetingNext: 'Budgeting_NEXT',
  BudgetingAdGroup: 'BudgetingAdGroup',
  CampaignDuration: 'CampaignDuration',
  ReviewPrevious: 'Review_PREVIOUS',
  ReviewPayNCreate: 'Review_PAY_N_CREATE',
  ReviewAddMoney: 'Review_ADD_MONEY',
  ReviewSubmit: 'Review_Submit',
  TnC: {
    Viewed: 'TnC_Viewed',
    Accept: 'TnC_Accept',
    Skip: 'TnC_Skip',
    Closed: 'TnC_Closed',
    Terms: 'TnC_Terms',
  },
};

export const tracker = registerPage('PLA', 'CreateCampaign');
