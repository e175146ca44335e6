import {ListHeader, Pagination, useRenewal} from '@/ui/lists';
import {OrderCard} from './OrderCard';
import {type FetchShipments, useShipmentList} from './useShipmentList';

interface ShipmentListProps<Query> {
  fetchPage: FetchShipments<Query>;
  /** The list starts again when it changes by content. */
  query: Query;
  /** Without it the cards lead nowhere. */
  onOrdersCardPress?: (shipmentID: string) => void;
  trackShipment: (trackingID?: string) => void;
  showLabel: (shipmentID: string, orderID: string) => void;
  /** The orders are asked for anew, or one of them was dispatched. */
  onChange?: () => void;
  /** Says above the list how many there are. */
  showsTotal?: boolean;
}

/** Shipments as cards, page by page. */
export function ShipmentList<Query>({
  fetchPage,
  query,
  onOrdersCardPress,
  trackShipment,
  showLabel,
  onChange,
  showsTotal = false,
}: ShipmentListProps<Query>) {
  const list = useShipmentList(fetchPage);
  const {request, actions} = list;
  useRenewal('orders', () => actions.renew(query));
  const total = request.loading ? undefined : request.data?.total;

  const refresh = (asked: Query) => {
    onChange?.();
    return actions.refresh(asked);
  };

  return (
    <>
      {showsTotal && (
        <ListHeader>
          <ListHeader.Text>{`${total ?? '---'} Orders`}</ListHeader.Text>
        </ListHeader>
      )}
      <Pagination
        {...list}
        actions={{next: actions.next, refresh}}
        params={query}
        refreshOnMount
        onEndReachedThreshold={0.5}
        keyExtractor={({shipment_id}) => shipment_id ?? ''}
        renderItem={({item}) => {
          const shipmentId = item.shipment_id ?? '';
          return (
            <OrderCard
              data={item}
              onPress={onOrdersCardPress && (() => onOrdersCardPress(shipmentId))}
              trackShipment={trackShipment}
              showLabel={() => showLabel(shipmentId, item.orders?.[0]?.order_id ?? '')}
              onDispatched={onChange}
            />
          );
        }}
      />
    </>
  );
}
