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
  const [panel, setPanel] = useState({isOpen: false, opening: 0});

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
  const closePanel = () => setPanel({...panel, isOpen: false});
  return {
    list,
    params,
    marketplace,
    setMarketplace,
    appliedFilters,
    chips: statusChips(filters.data?.categories ?? [], appliedFilters),
    toggleChip: (chip: QuickFilterChip) => setAppliedFilters(toggleStatus(chip, appliedFilters)),
    panel: {
      isOpen: panel.isOpen,
      open: () => setPanel({isOpen: true, opening: panel.opening + 1}),
      props: {
        opening: panel.opening,
        filtersReq: filters,
        appliedFilters,
        subCategoryFetchers: filterAttrFetchers,
        onClose: closePanel,
        onRetry: fetchFilters,
        onChange(applied: AppliedFilter[]) {
          setAppliedFilters(applied);
          closePanel();
        },
      },
    },
  };
}
