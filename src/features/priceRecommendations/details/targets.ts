/** What the details of a recommended price report, as the analysts read it. */
export const targets = {
  ACCEPT: 'Clicked on PR Accept Recommendations',
  IGNORE: 'Clicked on PR Reject Reason Drawer',
  IGNORE_REASON_DRAWER: {
    SUBMIT: 'Clicked on PR Reject Recommendations',
    CANCEL: 'Clicked on PR Reject Reason Drawer Cancel',
  },
  EXPAND_SETTLEMENT: 'Clicked on PR Settlement Value',
  LISTING_PRICE: 'Changes listing value on set calculator',
  SETTLEMENT_PRICE: 'Changes settlement value on set calculator',
} as const;
