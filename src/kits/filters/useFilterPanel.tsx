import {type ComponentProps, useState} from 'react';
import {FilterPanel} from './FilterPanel';
import {type AppliedFilter} from './model';

type PanelProps = ComponentProps<typeof FilterPanel>;

interface FilterPanelOptions {
  firstFilters?: AppliedFilter[];
  onEvent?: (event: 'Open' | 'Close' | 'Apply') => void;
}

/**
 * What a list is filtered by, and the panel in which the seller changes that. The screen draws `panel`:
 * nothing, until it is opened.
 */
export function useFilterPanel(
  offered: Pick<PanelProps, 'filtersReq' | 'subCategoryFetchers' | 'onRetry'>,
  {firstFilters = [], onEvent}: FilterPanelOptions = {},
) {
  const [appliedFilters, applyFilters] = useState(firstFilters);
  const [isOpen, setOpen] = useState(false);
  const openPanel = () => {
    onEvent?.('Open');
    if (offered.filtersReq.error) offered.onRetry?.();
    setOpen(true);
  };
  const panel = isOpen && (
    <FilterPanel
      {...offered}
      appliedFilters={appliedFilters}
      onChange={applied => {
        onEvent?.('Apply');
        applyFilters(applied);
        setOpen(false);
      }}
      onClose={() => {
        onEvent?.('Close');
        setOpen(false);
      }}
    />
  );
  return {appliedFilters, applyFilters, openPanel, panel};
}
