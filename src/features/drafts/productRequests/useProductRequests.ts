import {useEffect, useEffectEvent, useState} from 'react';
import {type QuickFilterChip, useFilterPanel, useServerFilters} from '@/kits/filters';
import {usePaginationReq} from '@/runtime/net';
import {type ProductListType} from '../shared/requests';
import {
  filterKinds,
  type PreSelectedFilters,
  readPreSelected,
  searchParameters,
  statusChips,
  toggleStatus,
} from './filters';
import {
  concatenator,
  fetchProductRequests,
  type Marketplace,
  type ProductRequestParams,
} from './requests';
import {tracker} from './targets';

export const useRequestList = () => usePaginationReq(fetchProductRequests, {concatenator});

/** The requests of one type as a list that the seller can filter and sort. */
export function useProductRequests(requestType: ProductListType, preSelected: PreSelectedFilters) {
  const list = useRequestList();
  const [marketplace, setMarketplace] = useState<Marketplace>(
    preSelected.marketplace === 'KINNABO' ? 'KINNABO' : 'ORVANTA',
  );
  const offered = useServerFilters('OFF_STORE', {
    kinds: filterKinds,
    getKind: row => row.column_type,
  });
  const {appliedFilters, applyFilters, openPanel, panel} = useFilterPanel(offered, {
    firstFilters: readPreSelected(preSelected),
  });
  // The chips are the values of the status: they show before the panel was opened.
  const hasStatuses = !!offered.subCategoryFetchers.draft_state;
  const fillChips = useEffectEvent(() => offered.subCategoryFetchers.draft_state());
  useEffect(() => {
    if (hasStatuses) fillChips();
  }, [hasStatuses]);

  const params: ProductRequestParams = {
    requestType,
    marketplace,
    ...searchParameters(appliedFilters),
  };
  return {
    list,
    params,
    setMarketplace,
    header: {
      listingsListReq: list.request,
      quickFilters: statusChips(offered.filtersReq.data?.categories ?? [], appliedFilters),
      appliedFilters,
      onShowFilters: openPanel,
      onQuickFilterChange(chip: QuickFilterChip) {
        tracker.target('Status_Chip').click();
        applyFilters(toggleStatus(chip, appliedFilters));
      },
    },
    panel,
  };
}
