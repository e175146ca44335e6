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
import {targets, tracker} from './targets';

export const useRequestList = () => usePaginationReq(fetchProductRequests, {concatenator});

/** The requests of one type as a list that the seller can filter and sort. */
export function useProductRequests(requestType: ProductListType, preSelected: PreSelectedFilters) {
  const list = useRequestList();
  const [marketplace, setMarketplace] = useState<Marketplace>(
    preSelected.marketplace === 'KINNABO' ? 'KINNABO' : 'ORVANTA',
  );
  const [filters, actions] = useServerFilters('OFF_STORE', {
    kinds: filterKinds,
    getKind: row => row.column_type,
  });
  const {appliedFilters, applyFilters, openPanel, panel} = useFilterPanel(filters, actions, {
    firstFilters: readPreSelected(preSelected),
  });
  // The chips are the values of the status: they show before the panel was opened.
  const hasStatuses = !!actions.filterAttrFetchers.draft_state;
  const fillChips = useEffectEvent(() => actions.filterAttrFetchers.draft_state());
  useEffect(() => {
    if (hasStatuses) fillChips();
  }, [hasStatuses]);

  const params: ProductRequestParams = {
    requestType,
    marketplace,
    ...searchParameters(appliedFilters),
  };
  const onChipChange = (chip: QuickFilterChip) => {
    tracker.target(targets.STATUS_CHIP).click();
    applyFilters(toggleStatus(chip, appliedFilters));
  };
  return {
    list,
    params,
    setMarketplace,
    header: {
      listingsListReq: list.request,
      quickFilters: statusChips(filters.data?.categories ?? [], appliedFilters),
      appliedFilters,
      onShowFilters: openPanel,
      onQuickFilterChange: onChipChange,
    },
    panel,
  };
}
