import {type PageTracker} from '@/runtime/analytics';
import {type RequestResult, usePaginationReq} from '@/runtime/net';
import {counted} from '@/ui/format';
import {ListHeader, Pagination} from '@/ui/lists';
import {shipmentLists, type ShipmentPage} from '../shared/shipment';
import {OrderCard} from './OrderCard';

interface ShipmentListProps<Query> {
  fetchPage: (pageId: string | null, query: Query) => Promise<RequestResult<ShipmentPage>>;
  /** The list starts again when it changes by content. */
  query: Query;
  /** Of the screen around the list. */
  tracker: PageTracker;
  /** Says above the list how many there are. */
  showsTotal?: boolean;
}

/** Shipments as cards, page by page. */
export function ShipmentList<Query>({
  fetchPage,
  query,
  tracker,
  showsTotal = false,
}: ShipmentListProps<Query>) {
  const list = usePaginationReq(fetchPage, {
    concatenator: shipmentLists,
    getPageId: page => page.next_page_id,
    isKept: true,
  });

  return (
    <>
      {showsTotal && (
        <ListHeader>
          <ListHeader.Text>{counted(list.request.data?.total ?? '---', 'Order')}</ListHeader.Text>
        </ListHeader>
      )}
      <Pagination
        {...list}
        params={query}
        refreshOnMount
        onEndReachedThreshold={0.5}
        keyExtractor={({shipment_id}) => shipment_id ?? ''}
        renderItem={({item}) => <OrderCard data={item} tracker={tracker} />}
      />
    </>
  );
}
