import {type PageTracker} from '@/runtime/analytics';
import {useUserService} from '@/runtime/session';
import {useAppNavigator} from '@/shell/navigation';
import {counted} from '@/ui/format';
import {ListHeader, Pagination} from '@/ui/lists';
import {OrderCard} from './OrderCard';
import {type FetchShipments, useShipmentList} from './useShipmentList';

interface ShipmentListProps<Query> {
  fetchPage: FetchShipments<Query>;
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
  const list = useShipmentList(fetchPage);
  const [{isHyperlocalSeller}] = useUserService();
  const [, {goToOrders}] = useAppNavigator();
  const total = list.request.data?.total;

  const trackShipment = (trackingID?: string) => {
    tracker.target('TRACK_SHIPMENT_BUTTON').click();
    goToOrders({screen: 'OrderTrack', params: {trackingID}});
  };
  const showLabel = (shipmentID: string, orderID: string) => {
    tracker.target('INVOICE_DETAILS_BUTTON').click();
    goToOrders({screen: 'InvoiceDetails', params: {shipmentID, orderID}});
  };

  return (
    <>
      {showsTotal && (
        <ListHeader>
          <ListHeader.Text>{counted(total ?? '---', 'Order')}</ListHeader.Text>
        </ListHeader>
      )}
      <Pagination
        {...list}
        params={query}
        refreshOnMount
        onEndReachedThreshold={0.5}
        keyExtractor={({shipment_id}) => shipment_id ?? ''}
        renderItem={({item}) => {
          const shipmentID = item.shipment_id ?? '';
          return (
            <OrderCard
              data={item}
              // Of sellers who deliver in the neighbourhood, the cards lead nowhere.
              onPress={
                isHyperlocalSeller
                  ? undefined
                  : () => goToOrders({screen: 'OrderDetails', params: {shipmentID}})
              }
              trackShipment={trackShipment}
              showLabel={() => showLabel(shipmentID, item.orders?.[0]?.order_id ?? '')}
            />
          );
        }}
      />
    </>
  );
}
