import {useEffect, useRef} from 'react';
import {type ListingRecord} from '@/kits/listings';
import {ListingsListTracker, targets} from '@/kits/listings/targets';
import {useListingsListData} from '@/kits/listingsList';
import {useBulkMenu} from '../bulk/bulkMenu';
import {useChosenListings} from './useChosenListings';

export const hasStockRecommendation = ({recommendations}: ListingRecord): boolean =>
  recommendations?.some(({type}) => type === 'STOCK') ?? false;

interface Query {
  status: string;
  searchText?: string;
  /** Filters that the screen has fixed, as the search takes them. */
  preSelectedFilters?: Record<string, unknown>;
}

/** Listings as a list that the seller can filter, and change one by one or many at once. */
export function useListingResults({status, searchText = '', preSelectedFilters}: Query) {
  const {params, ...data} = useListingsListData(status, preSelectedFilters);
  const chosen = useChosenListings(data.list.helpers.getList());
  const bulkMenu = useBulkMenu(status, chosen.listings);
  useLoadedReport(data);
  return {...data, chosen, bulkMenu, params: {...params, searchText}};
}

export type ListingResultsData = ReturnType<typeof useListingResults>;

/** Reports the listings with a stock recommendation, those of each page once. */
function useLoadedReport({
  list,
  hasFilters,
}: Pick<ReturnType<typeof useListingsListData>, 'list' | 'hasFilters'>) {
  const reported = useRef(0);
  const {data} = list.request;
  useEffect(() => {
    if (!data || !hasFilters) return;
    const first = data.pageNo === 1 ? 0 : reported.current;
    reported.current = data.order.length;
    for (const key of data.order.slice(first)) {
      const listing = data.items[key];
      if (!hasStockRecommendation(listing)) continue;
      const {skuId, osn} = listing;
      ListingsListTracker.target(targets.STOCK_RECOMMENDATION.LOADED, '', {skuId, osn}).plain();
    }
  }, [data, hasFilters]);
}
