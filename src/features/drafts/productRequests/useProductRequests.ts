import {useEffect, useEffectEvent, useState} from 'react';
import {type AppliedFilter, type QuickFilterChip, useServerFilters} from '@/kits/filters';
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

export const useRequestList = () => usePaginationReq(fetchProductRequests, {concatenator});

/** The requests of one type as a list that the seller can filter and sort. */
export function useProductRequests(requestType: ProductListType, preSelected: PreSelectedFilters) {
  const list = useRequestList();
  const [filters, {fetchFilters, filterAttrFetchers}] = useServerFilters('OFF_STORE', {
    kinds: filterKinds,
    getKind: row => row.column_type,
  });
  const [marketplace, setMarketplace] = useState<Marketplace>(
    preSelected.marketplace === 'KINNABO' ? 'KINNABO' : 'ORVANTA',
  );
  const [appliedFilters, setAppliedFilters] = useState(() => readPreSelected(preSelected));
  const [isPanelOpen, setPanelOpen] = useState(false);

  const begin = useEffectEvent(fetchFilters);
  useEffect(() => void begin(), []);
  // The chips are the values of the status: they show before the panel was opened.
  const fetchStatuses = filterAttrFetchers.draft_state;
  const hasStatuses = !!fetchStatuses;
  const fillChips = useEffectEvent(() => fetchStatuses());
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
    marketplace,
    setMarketplace,
    appliedFilters,
    chips: statusChips(filters.data?.categories ?? [], appliedFilters),
    toggleChip: (chip: QuickFilterChip) => setAppliedFilters(toggleStatus(chip, appliedFilters)),
    panel: {
      isOpen: isPanelOpen,
      open: () => setPanelOpen(true),
      props: {
        filtersReq: filters,
        appliedFilters,
        subCategoryFetchers: filterAttrFetchers,
        onClose: () => setPanelOpen(false),
        onRetry: fetchFilters,
        onChange(applied: AppliedFilter[]) {
          setAppliedFilters(applied);
          setPanelOpen(false);
        },
      },
    },
  };
}
