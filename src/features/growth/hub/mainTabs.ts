/** What the hub shows below its head. */
export const MAIN_TAB_LIST = [
  {key: 'listing_opportunity', title: 'Growth Opportunities'},
  {key: 'other_recommendation', title: 'Other Recommendations'},
] as const;

export type MainTab = (typeof MAIN_TAB_LIST)[number]['key'];
