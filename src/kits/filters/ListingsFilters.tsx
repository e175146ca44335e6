import {Filters} from './Filters';
import {type AppliedFilter, type FiltersRequest} from './model';
import {useFilterPanelData} from './useFilterPanelData';

interface ListingsFiltersProps {
  filtersReq: FiltersRequest;
  /** What the list is filtered by now. */
  appliedFilters: AppliedFilter[];
  /** Load a category's values, by its id. */
  subCategoryFetchers?: Record<string, () => void>;
  onChange: (appliedFilters: AppliedFilter[]) => void;
  onClose: () => void;
  /** Loads the categories again. */
  onRetry?: () => void;
  title?: string;
}

/** The panel over a list whose filters the server describes. */
export function ListingsFilters({
  filtersReq,
  appliedFilters,
  subCategoryFetchers,
  onChange,
  onClose,
  onRetry,
  title = 'Sort & Filter',
}: ListingsFiltersProps) {
  const panel = useFilterPanelData(filtersReq, appliedFilters, subCategoryFetchers);
  return (
    <Filters
      title={title}
      data={panel.filters}
      onCategorySelected={panel.selectCategory}
      onSubCategorySelected={panel.selectSubCategory}
      onClear={panel.resetFilters}
      onRetry={category => (category ? panel.fetchValues(category) : onRetry?.())}
      onSubmit={applied => onChange(panel.withUnseen(applied))}
      onClose={onClose}
    />
  );
}
