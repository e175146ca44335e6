import {type FilterCategory, type FiltersRequest} from '@/kits/filters';
import {type ReplyOf, useGQLQuery} from '@/runtime/graphql';
import {getInsightTagFilter} from '../shared/insightFilters';
import {GET_SEARCH_FILTERS} from './requests';

const countedBy = (field_name: string) => ({
  grouping_name: `${field_name}-filter`,
  field_name,
  sort_order: 'decreasing',
});

const readCategories = ({
  metrics_insightSearch,
}: ReplyOf<typeof GET_SEARCH_FILTERS>): FilterCategory[] =>
  (metrics_insightSearch?.meta_data ?? []).map(({key, label, value}) => ({
    id: key,
    name: label,
    selectionType: 'MULTIPLE',
    subCategoryViewType: 'SEARCHABLE_LIST',
    subCategories: {
      loading: false,
      data: (value ?? []).map((text, index) => ({id: text, name: text, index, type: 'TEXT'})),
    },
  }));

/** What the sort-and-filter panel of a tab offers. */
export function useInsightFilter(tag: string) {
  const [{loading, error, data}, {fetch}] = useGQLQuery(GET_SEARCH_FILTERS, {
    variables: {
      viewId: 'pr.insight_search_filter_view',
      searchFilters: {
        filter_by: getInsightTagFilter(tag),
        group_by: [countedBy('category'), countedBy('brand'), countedBy('vertical')],
        order_by: [],
      },
    },
  });
  const filters: FiltersRequest = {
    loading,
    error,
    data: data && {selectedCategory: {index: 0}, categories: readCategories(data)},
  };
  return [filters, {fetchFilters: () => void fetch()}] as const;
}
