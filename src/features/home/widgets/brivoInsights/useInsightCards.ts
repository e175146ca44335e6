import {useGQLQuery} from '@/runtime/graphql';
import {type InsightGroup} from '@/runtime/graphql/inputs.types';
import {GET_INSIGHT_CARDS} from './requests';

/** What the marketplace has found about the shop, a card for each kind, with the figures asked for. */
export function useInsightCards(
  viewId: string,
  insightType: string,
  figures: Partial<InsightGroup>,
) {
  const [{data, loading, error}, {fetch}] = useGQLQuery(GET_INSIGHT_CARDS, {
    variables: {
      viewId,
      searchFilters: {
        group_by: [
          {
            grouping_name: 'model-based',
            field_name: 'insight_sub_type',
            sort_order: 'decreasing',
            ...figures,
          },
        ],
      },
      // The cards alone, no list.
      pagination: {page_number: 0, page_size: 0},
      insightType,
      documentName: insightType,
    },
  });
  const {aggregations} = data?.metrics_insightSearch ?? {};
  const cards = aggregations?.flatMap(({buckets}) => buckets ?? []) ?? [];
  return {cards, loading, error, retry: fetch};
}
