import {FilterPanel} from '@/kits/filters';
import {type useListingsListData} from './useListingsListData';

/** The sort-and-filter panel of a list while it is open. */
export const ListingsListFilters = ({
  results: {filters, appliedFilters, panel, filterActions},
}: {
  results: Pick<
    ReturnType<typeof useListingsListData>,
    'filters' | 'appliedFilters' | 'panel' | 'filterActions'
  >;
}) =>
  panel.isOpen && (
    <FilterPanel
      opening={panel.opening}
      filtersReq={filters}
      appliedFilters={appliedFilters}
      subCategoryFetchers={filterActions.filterAttrFetchers}
      onChange={filterActions.applyFilters}
      onClose={filterActions.hide}
      onRetry={filterActions.fetchFilters}
    />
  );
