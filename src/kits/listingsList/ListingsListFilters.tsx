import {FilterPanel} from '@/kits/filters';
import {type useListingsListData} from './useListingsListData';

/** The sort-and-filter panel of a list while it is open. */
export const ListingsListFilters = ({
  results: {filters, appliedFilters, isPanelOpen, filterActions},
}: {
  results: Pick<
    ReturnType<typeof useListingsListData>,
    'filters' | 'appliedFilters' | 'isPanelOpen' | 'filterActions'
  >;
}) =>
  isPanelOpen && (
    <FilterPanel
      filtersReq={filters}
      appliedFilters={appliedFilters}
      subCategoryFetchers={filterActions.filterAttrFetchers}
      onChange={filterActions.applyFilters}
      onClose={filterActions.hide}
      onRetry={filterActions.fetchFilters}
    />
  );
