import {useState} from 'react';
import {FilterPanel} from './FilterPanel';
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
  const panel = isOpen && (
    <FilterPanel
      filtersReq={filters}
      appliedFilters={appliedFilters}
      subCategoryFetchers={filterAttrFetchers}
      onChange={applied => {
        onEvent?.('APPLY');
        applyFilters(applied);
        setOpen(false);
      }}
      onClose={() => {
        onEvent?.('CLOSE');
        setOpen(false);
      }}
      onRetry={fetchFilters}
    />
  );
  return {appliedFilters, applyFilters, openPanel, panel};
}
