import {useState} from 'react';
import {ListingsListTracker, targets} from '@/kits/listings/targets';
import {mergeAppliedFilters} from './appliedFilters';
import {
  type AppliedFilter,
  type FilterCategory,
  type FiltersRequest,
  type SubCategorySelection,
} from './model';
import {changeSelection} from './selectionHandlers';

/** What the seller has done since the panel opened. */
interface Changes {
  /** The category in view, by its id. */
  selectedId?: string;
  /** The categories in which something was chosen, by their ids. */
  chosen: Record<string, FilterCategory>;
  /** Nothing of what was applied before counts any more. */
  isCleared: boolean;
}

const unchanged: Changes = {chosen: {}, isCleared: false};

/** Lays the seller's changes over what the server offers and what is applied already. */
function showChanges(
  request: FiltersRequest,
  appliedFilters: AppliedFilter[],
  {selectedId, chosen, isCleared}: Changes,
): FiltersRequest {
  const {data, ...state} = isCleared ? request : mergeAppliedFilters(request, appliedFilters);
  if (!data) return request;
  const index = data.categories.findIndex(({id}) => id === selectedId);
  return {
    ...state,
    data: {
      selectedCategory: index < 0 ? data.selectedCategory : {index},
      categories: data.categories.map(category => chosen[category.id] ?? category),
    },
  };
}

/** The panel's own copy of the filters: nothing reaches the list before "Apply". */
export function useFilterPanelData(
  request: FiltersRequest,
  appliedFilters: AppliedFilter[],
  subCategoryFetchers?: Record<string, () => void>,
) {
  const [changes, setChanges] = useState(unchanged);
  const filters = showChanges(request, appliedFilters, changes);

  const report = (names: string[]) =>
    ListingsListTracker.target([targets.FILTERS.CHOOSE, ...names].join('_')).click();

  const fetchValues = ({id}: FilterCategory) => subCategoryFetchers?.[id]?.();

  const selectCategory = ({index, category}: {index: number; category: FilterCategory}) => {
    report([category.name]);
    if (index === filters.data?.selectedCategory?.index) return;
    setChanges({...changes, selectedId: category.id});
    if (!category.subCategories?.data) fetchValues(category);
  };

  const selectSubCategory = (selection: SubCategorySelection) => {
    const {category} = selection;
    if (category.id === 'sort' && 'subCategory' in selection) {
      report([category.name, selection.subCategory.name]);
    }
    setChanges(({chosen, ...rest}) => ({
      ...rest,
      selectedId: category.id,
      chosen: {
        ...chosen,
        [category.id]: changeSelection(chosen[category.id] ?? category, selection),
      },
    }));
  };

  const resetFilters = () => {
    ListingsListTracker.target(targets.FILTERS.RESET).click();
    setChanges({...unchanged, isCleared: true});
  };

  /** With what is applied in categories that the seller never saw the values of. */
  const withUnseen = (applied: AppliedFilter[]) => {
    const seen = filters.data?.categories.filter(({subCategories}) => subCategories?.data) ?? [];
    const isUnseen = ({id}: AppliedFilter) => !seen.some(category => category.id === id);
    return changes.isCleared ? applied : [...applied, ...appliedFilters.filter(isUnseen)];
  };

  return {filters, selectCategory, selectSubCategory, resetFilters, fetchValues, withUnseen};
}
