import {useState} from 'react';
import {ErrorBoundary} from '@/ui/overlays';
import {OverPage} from '@/ui/page';
import {ListingsFilters} from './ListingsFilters';
import {type AppliedFilter, type FiltersRequest} from './model';

/** How the filters of a list are loaded, and the values of those that come by themselves, by their ids. */
interface FilterActions {
  fetchFilters: () => void;
  filterAttrFetchers?: Record<string, () => void>;
}

interface FilterPanelOptions {
  firstFilters?: AppliedFilter[];
  onEvent?: (event: 'OPEN' | 'CLOSE' | 'APPLY') => void;
}

/**
 * What a list is filtered by, and the panel in which the seller changes that. The screen draws `panel`:
 * nothing, until it is opened.
 */
export function useFilterPanel(
  filters: FiltersRequest,
  {fetchFilters, filterAttrFetchers}: FilterActions,
  {firstFilters = [], onEvent}: FilterPanelOptions = {},
) {
  const [appliedFilters, applyFilters] = useState(firstFilters);
  const [isOpen, setOpen] = useState(false);
  const openPanel = () => {
    onEvent?.('OPEN');
    if (filters.error) fetchFilters();
    setOpen(true);
  };
  const close = () => {
    onEvent?.('CLOSE');
    setOpen(false);
  };
  const panel = isOpen && (
    <OverPage>
      {/* A panel that can't be drawn closes. */}
      <ErrorBoundary onError={close}>
        {({error}) =>
          !error && (
            <ListingsFilters
              filtersReq={filters}
              appliedFilters={appliedFilters}
              subCategoryFetchers={filterAttrFetchers}
              onChange={applied => {
                onEvent?.('APPLY');
                applyFilters(applied);
                setOpen(false);
              }}
              onClose={close}
              onRetry={fetchFilters}
            />
          )
        }
      </ErrorBoundary>
    </OverPage>
  );
  return {appliedFilters, applyFilters, openPanel, panel};
}
