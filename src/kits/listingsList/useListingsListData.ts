import {useState} from 'react';
import {
  type AppliedFilter,
  type FilterCategory,
  type FiltersRequest,
  type QuickFilterChip,
  useServerFilters,
} from '@/kits/filters';
import {type ListingRecord, useProgramme} from '@/kits/listings';
import {ListingsListTracker} from '@/kits/listings/targets';
import {listMapConcatenator, usePaginationReq} from '@/runtime/net';
import {listingFilterKinds} from './listingFilterKinds';
import {getQuickFilters, toggleQuickFilter} from './quickFilters';
import {fetchListingsList, type ListingsPage} from './requests';
import {getSearchParams} from './searchParams';

/** All lists of listings. */
export const listingLists = listMapConcatenator({
  getList: (page: ListingsPage) => page.data,
  getItemId: ({key}: ListingRecord) => key,
  getTotal: page => page.total,
  hasMore: page => page.hasMore ?? true,
});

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
 * `Pagination` with `params`, and asks for the filters.
 */
export function useListingsListData(
  status: string,
  preSelectedFilters: Record<string, unknown> = {},
) {
  const programme = useProgramme();
  const list = usePaginationReq(fetchListingsList, {concatenator: listingLists});
  const [serverFilters, {fetchFilters, filterAttrFetchers}] = useServerFilters(status, {
    kinds: listingFilterKinds(programme),
    getKind: row => row.type,
  });
  const [appliedFilters, setAppliedFilters] = useState<AppliedFilter[]>([]);
  const [isPanelOpen, setPanelOpen] = useState(false);

  const filters = hideCategories(serverFilters, Object.keys(preSelectedFilters));
  const categories = filters.data?.categories ?? [];

  const show = () => {
    ListingsListTracker.target('Open_Filter').click();
    setPanelOpen(true);
    if (!filters.data) fetchFilters();
  };
  const hide = () => {
    ListingsListTracker.target('Close_Filter').click();
    setPanelOpen(false);
  };
  const applyFilters = (applied: AppliedFilter[]) => {
    ListingsListTracker.target('Apply_Filter').click();
    setAppliedFilters(applied);
    setPanelOpen(false);
  };
  const onChipChange = (chip: QuickFilterChip) => {
    const target = ListingsListTracker.target(`Quick_Filter_${chip.name}`);
    if (chip.selected) target.unselect();
    else target.select();
    setAppliedFilters(toggleQuickFilter(chip, categories, appliedFilters));
  };

  return {
    list,
    params: getSearchParams(status, appliedFilters, preSelectedFilters),
    filters,
    appliedFilters,
    quickFilters: getQuickFilters(programme, categories, appliedFilters),
    isPanelOpen,
    filterActions: {show, hide, applyFilters, onChipChange, fetchFilters, filterAttrFetchers},
  };
}
