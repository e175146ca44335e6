import {registerPage} from '@/runtime/analytics';

export const targets = {
  CONTROL_PANEL: {
    EDIT_PRICE: 'Control_Panel_Edit Price',
    VIEW_PRICE: 'Control_Panel_View Price',
    STOCK: 'Control_Panel_Stock',
    SETTLEMENT_CALCULATOR: 'Control_Panel_Settlement Calculator',
    ORVANTA_STORE: 'Control_Panel_Orvanta Store',
    ACCOUNT_STATUS_CHANGE: 'Control_Panel_Account Status_Change',
    SURELANE_CHANGE: 'Control_Panel_Surelane_Change',
    SIZE_CHART_VIEW: 'Control_Panel_Size Chart_View',
    FULFILLMENT: 'Control_Panel_Fulfillment',
    BUYER_QUESTIONS: 'Control_Panel_Buyer Questions',
    VARIANTS: 'Control_Panel_Variants',
    APPLY_MINOQ: 'Control_Panel_Apply Minoq',
  },
  /** Followed by the tab's label, or by "Drawer" and the form that is opened. */
  BOTTOM_NAVIGATION: 'Bottom_Navigation',
  OPEN_HELP: 'Open_Help',
  CLOSE_HELP: 'Close_Help',
  /** Followed by the number of stars or what else became of the question. */
  RATING: 'Feedback_DS_Rating',
  /** Followed by the action. */
  ACTION: 'Action',
  RECOMMENDATION: {
    APPLY: 'Recommendation_Summary_Apply',
    CONFIRM: 'Recommendation_Summary_Confirm',
    CANCEL: 'Recommendation_Summary_Cancel',
  },
} as const;

export const tracker = registerPage('Listings', 'L2');
