import {
  type FilterCategory,
  type FiltersRequest,
  type QuickFilterChip,
  useFilterPanel,
  useServerFilters,
} from '@/kits/filters';
import {listingLists, useProgramme} from '@/kits/listings';
import {ListingsListTracker, targets} from '@/kits/listings/targets';
import {usePaginationReq} from '@/runtime/net';
import {listingFilterKinds} from './listingFilterKinds';
import {getQuickFilters, toggleQuickFilter} from './quickFilters';
import {fetchListingsList} from './requests';
import {getSearchParams} from './searchParams';

export const useListingsList = () =>
  usePaginationReq(fetchListingsList, {concatenator: listingLists});

const {FILTERS} = targets;

/** Filters that the screen has fixed are not the seller's to change. */
function hideCategories(request: FiltersRequest, ids: readonly string[]): FiltersRequest {
  if (!request.data || ids.length === 0) return request;
  const categories = request.data.categories.map((category): FilterCategory => ({
    ...category,
    hidden: ids.includes(category.id),
  }));
  return {...request, data: {...request.data, categories}};
}

/**
 * A list of the seller's listings that can be filtered and sorted. The screen shows `list` in a
 * `Pagination` with `params`, `header` in a `FilterListHeader` above it, and the `panel`.
 */
export function useListingsListData(
  status: string,
  preSelectedFilters: Record<string, unknown> = {},
) {
  const programme = useProgramme();
  const list = useListingsList();
  const [serverFilters, actions] = useServerFilters(status, {
    kinds: listingFilterKinds(programme),
    getKind: row => row.type,
  });
  const filters = hideCategories(serverFilters, Object.keys(preSelectedFilters));
  const categories = filters.data?.categories ?? [];
  const {appliedFilters, applyFilters, openPanel, panel} = useFilterPanel(filters, actions, {
    onEvent: event => ListingsListTracker.target(FILTERS[event]).click(),
  });

  const onChipChange = (chip: QuickFilterChip) => {
    const target = ListingsListTracker.target(`${FILTERS.QUICK}_${chip.name}`);
    if (chip.selected) target.unselect();
    else target.select();
    applyFilters(toggleQuickFilter(chip, categories, appliedFilters));
  };
  return {
    list,
    params: getSearchParams(status, appliedFilters, preSelectedFilters),
    hasFilters: !!filters.data,
    header: {
      listingsListReq: list.request,
      quickFilters: getQuickFilters(programme, categories, appliedFilters),
      appliedFilters,
      onShowFilters: openPanel,
      onQuickFilterChange: onChipChange,
    },
    panel,
  };
}
