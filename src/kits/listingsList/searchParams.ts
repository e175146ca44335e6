import {type AppliedFilter, getSelectedIds, getSort, readRange} from '@/kits/filters';

export interface ListingsSearchParams {
  status: string;
  /** By attribute: the chosen values, one value, or a range. */
  searchFilter: Record<string, unknown>;
  sortBy?: 'ASC' | 'DESC';
  sortColumn?: string;
  searchText?: string;
}

/** The server takes one value for these, not a list. */
const singleValued = new Set(['subsidized_shipping', 'listing_tier']);

function searchValue(filter: AppliedFilter): unknown {
  if (filter.selectionType === 'RANGE') {
    const {minValue: from, maxValue: to} = readRange(filter.subCategories).chosen;
    return {from, to};
  }
  const ids = getSelectedIds(filter.subCategories);
  return singleValued.has(filter.id) ? ids[0] : ids;
}

export function getSearchParams(
  status: string,
  appliedFilters: AppliedFilter[],
  preSelectedFilters: Record<string, unknown> = {},
): ListingsSearchParams {
  const sort = getSort(appliedFilters);
  const chosen = appliedFilters.filter(({id}) => id !== 'sort');
  return {
    status,
    searchFilter: {
      ...preSelectedFilters,
      ...Object.fromEntries(chosen.map(filter => [filter.id, searchValue(filter)])),
    },
    ...(sort && {sortBy: sort.order, sortColumn: sort.attribute}),
  };
}
