import {ListingsFilters} from '@/kits/filters';
import {ErrorBoundary} from '@/ui/overlays';
import {OverPage} from '@/ui/page';
import {type useListingsListData} from './useListingsListData';

/** The sort-and-filter panel of a list, over the whole screen while it is open. */
export function ListingsListFilters({
  results: {filters, appliedFilters, panel, filterActions},
}: {
  results: Pick<
    ReturnType<typeof useListingsListData>,
    'filters' | 'appliedFilters' | 'panel' | 'filterActions'
  >;
}) {
  if (!panel.isOpen) return null;
  return (
    <OverPage>
      {/* One that failed to draw can be opened again. */}
      <ErrorBoundary key={panel.opening}>
        {({error}) =>
          !error && (
            <ListingsFilters
              filtersReq={filters}
              appliedFilters={appliedFilters}
              subCategoryFetchers={filterActions.filterAttrFetchers}
              onChange={filterActions.applyFilters}
              onClose={filterActions.hide}
              onRetry={filterActions.fetchFilters}
            />
          )
        }
      </ErrorBoundary>
    </OverPage>
  );
}
