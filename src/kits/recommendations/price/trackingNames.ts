/** What the price recommendations report, as the analysts read it. */
export const priceRecoTargets = {
  PAGE_LOAD: 'Visited Price Recommendations',
  THREE_DOT_MENU: {
    title: 'Three_Dot_Menu',
    HELP: 'Three_Dot_Menu_Help',
    FEATURE_GUIDE: 'Three_Dot_Menu_Feature_Guide',
    FEEDBACK: 'Three_Dot_Menu_Feedback',
  },
  FEEDBACK: {
    TDM_RATING: 'Feedback_TDM_Rating',
    TDM_RATING_IGNORED: 'Feedback_TDM_Rating_Ignored',
    DS_RATING_ATTEMPT: 'Feedback_DS_Rating_Attempt',
    DS_RATING: 'Feedback_DS_Rating',
    DS_RATING_IGNORED: 'Feedback_DS_Rating_Ignored',
  },
  FULL_TITLE: {
    SHOW: 'Clicked on PR menu show full title',
    HIDE: 'Clicked on PR menu hide full title',
  },
  TAB_CHANGED: 'Clicked on Product Category Tab',
  SEARCH: 'Clicked on PR Search Widget',
  VALUE_TAGS_POP_UP: {
    OPENED: 'Seller Opened Value Tag Modal',
    CLOSED: 'Seller Closed Value Tag Modal',
    CHANGED_TAG: 'Seller Clicked on a New tag in Value Tag Modal',
  },
  NEW_AVG_SETTLEMENT_BOTTOMSHEET: {
    OPENED: 'Seller Opened Avg Settlement Bottomsheet',
    CLOSED: 'Seller Closed Avg Settlement Bottomsheet',
  },
  STRATEGY: 'Clicked on Pricing strategy cohort',
  FILTER: 'Clicked on PR Filter Widget',
  VALUE_TAG_FILTER: 'Clicked on value filter',
} as const;

export const priceRecoCardTargets = {
  INFO: 'Clicked on PR Edit Listing Price option',
  ACCEPT: 'Clicked on PR Accept Button',
  IGNORE: 'Clicked on PR Reject Recommendations',
  ACCEPT_DRAWER: {
    SUBMIT: 'Clicked on PR Accept Recommendations',
    CANCEL: 'Clicked on PR Accept Drawer Cancel',
    DONT_SHOW: "Clicked on PR Accept Drawer Don't Show",
  },
} as const;
