import {gql, type TypedDocumentNode} from '@apollo/client';

interface InsightCount {
  aggregations: {buckets: {key: string; aggregation_count: string}[] | null}[] | null;
}

interface InsightBuckets {
  /** By the kind of recommendation. */
  metrics_insightSearch: InsightCount | null;
  /** The same, of new products. */
  newProductsApModelCount: InsightCount | null;
  /** By the tag that says what a recommendation is good for. */
  valueTagsCount: InsightCount | null;
  metrics_fetchPriceRecoConfig: {
    valueTagsMeta: {valueTagsDisplayInfo: {tagKey: string; displayName: string}[] | null} | null;
  } | null;
}

const buckets = 'aggregations { buckets { key aggregation_count } }';

/** How many price recommendations a seller has, in each way of counting that some screen shows. */
export const GET_INSIGHTS: TypedDocumentNode<InsightBuckets, typeof insightFilters> = gql`
  query GetInsightBuckets(
    $viewId: String
    $searchFilters: InsightSearchInput
    $newProductsApModelFilters: InsightSearchInput
    $valueTagsFilters: InsightSearchInput
  ) {
    metrics_insightSearch(viewId: $viewId, searchFilters: $searchFilters) { ${buckets} }
    newProductsApModelCount: metrics_insightSearch(
      viewId: $viewId
      searchFilters: $newProductsApModelFilters
    ) { ${buckets} }
    valueTagsCount: metrics_insightSearch(
      viewId: $viewId
      searchFilters: $valueTagsFilters
    ) { ${buckets} }
    metrics_fetchPriceRecoConfig {
      valueTagsMeta {
        valueTagsDisplayInfo {
          tagKey
          displayName
        }
      }
    }
  }
`;

const countedBy = (grouping_name: string, field_name: string) => ({
  group_by: [{grouping_name, field_name, sort_order: 'decreasing'}],
  order_by: [],
});

const having = (field_name: string, value: string) => ({
  filter_type: 'TEXT_MATCH',
  field_name,
  values: [value],
});

/** What `GET_INSIGHTS` is always asked with. */
export const insightFilters = {
  viewId: 'pr.insight_homepage_view',
  searchFilters: {...countedBy('model-based', 'insight_super_type'), filter_by: []},
  newProductsApModelFilters: {
    ...countedBy('model-based', 'insight_super_type'),
    filter_by: [
      having('tags', 'NEW_PRODUCT'),
      having('insight_super_type', 'best_price_similar_products'),
    ],
  },
  valueTagsFilters: {...countedBy('value-tag-based', 'value_tags'), filter_by: []},
};
