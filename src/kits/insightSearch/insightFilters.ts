import {textMatch} from './textMatch';

const countedBy = (grouping_name: string, field_name: string) => ({
  group_by: [{grouping_name, field_name, sort_order: 'decreasing'}],
  order_by: [],
});

/** What `GET_INSIGHTS` is always asked with. */
export const insightFilters = {
  viewId: 'pr.insight_homepage_view',
  searchFilters: {...countedBy('model-based', 'insight_super_type'), filter_by: []},
  newProductsApModelFilters: {
    ...countedBy('model-based', 'insight_super_type'),
    filter_by: [
      textMatch('tags', 'NEW_PRODUCT'),
      textMatch('insight_super_type', 'best_price_similar_products'),
    ],
  },
  valueTagsFilters: {...countedBy('value-tag-based', 'value_tags'), filter_by: []},
};
