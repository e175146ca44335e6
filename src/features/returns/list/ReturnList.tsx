import {type ComponentType} from 'react';
import {type ReturnItem} from '@/kits/returns';
import {type PageTracker} from '@/runtime/analytics';
import {listMapConcatenator, type RequestResult, usePaginationReq} from '@/runtime/net';
import {useAppNavigator} from '@/shell/navigation';
import {counted} from '@/ui/format';
import {Pagination} from '@/ui/lists';
import {Text} from '@/ui/text';
import {type ReturnsPage} from './requests';
import {ReturnListingCard} from './ReturnListingCard';

const concatenator = listMapConcatenator<ReturnsPage, ReturnItem>({
  getList: page => page.returns,
  getItemId: item => item.return_id ?? '',
  getTotal: page => page.total_count,
  hasMore: page => page.has_more,
});

interface ReturnListProps<Query> {
  fetchPage: (pageNo: number, query: Query) => Promise<RequestResult<ReturnsPage>>;
  /** The list starts again when it changes by content. */
  query: Query;
  tracker: PageTracker;
  /** Stands above the rows, also while they load. */
  Banner?: ComponentType<{total?: number}>;
  /** Says at the head of the list how many there are. */
  showsTotal?: boolean;
}

/** Returns as cards, each of which leads to its details. */
export function ReturnList<Query>({
  fetchPage,
  query,
  tracker,
  Banner,
  showsTotal = false,
}: ReturnListProps<Query>) {
  const [, {goToReturns}] = useAppNavigator();
  const pages = usePaginationReq(fetchPage, {concatenator, isKept: true});
  const total = pages.request.data?.total;
  const open = (data: ReturnItem) => {
    tracker.target('ReturnDetails').click();
    goToReturns({screen: 'ReturnDetails', params: {data}});
  };
  return (
    <Pagination
      {...pages}
      params={query}
      refreshOnMount
      keepsHead={!!Banner}
      renderItem={({item}) => <ReturnListingCard item={item} onPress={() => open(item)} />}
      ListHeaderComponent={
        <>
          {Banner && <Banner total={total} />}
          {showsTotal && total !== undefined && (
            <Text style={{padding: 12}}>{counted(total, 'item')}</Text>
          )}
        </>
      }
      style={{marginTop: 6}}
    />
  );
}
