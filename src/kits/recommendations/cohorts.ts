/** The groups of products that recommendations are read by. */
export const COHORTS_LIST = [
  {
    label: 'Top Performing',
    filter_key: 'TOP_PERFORMING',
    tooltip_text:
      'Products which are not new, have sold more than 10 units and are in the top 20% of your portfolio in the last 30 days',
  },
  {
    label: 'New',
    filter_key: 'NEW_PRODUCT',
    tooltip_text: 'Products which have been created in the last 30 days',
  },
  {
    label: 'Slow Selling',
    filter_key: 'SLOW_MOVING',
    tooltip_text:
      'Products which are not new and are in the bottom 50% of your portfolio but have atleast 1 unit in the last 30 days',
  },
  {
    label: 'Non-Selling',
    filter_key: 'NON_MOVING',
    tooltip_text: 'Products which are not new and have sold 0 units in the last 30 days',
  },
  {label: 'All', filter_key: 'ALL', tooltip_text: 'All products'},
] as const;
