export {isSameValue, readRange} from './appliedFilters';
export {Filters} from './Filters';
export type {
  AppliedFilter,
  FilterCategory,
  FilterRange,
  FiltersRequest,
  FilterSubCategory,
  ListCategory,
  QuickFilterChip,
  RangeControlProps,
  SubCategorySelection,
} from './model';
export {changeSelection} from './selectionHandlers';
export {branch, type FilterKind, readOptions, readTree} from './server/filterKinds';
export {getSelectedIds, getSort} from './server/searchParameters';
export {useServerFilters} from './server/useServerFilters';
export {FilterIcon, FilterIconWithMarker, IconMarker} from './summary/FilterIcon';
export {FilterListHeader} from './summary/FilterListHeader';
export {useFilterPanel} from './useFilterPanel';
