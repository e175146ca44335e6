import {type PageTracker} from '@/runtime/analytics';
import {changeRow, renewRow, serverWords, useAction} from '@/runtime/net';
import {useAppNavigator} from '@/shell/navigation';
import {showToast} from '@/ui/overlays';
import {fetchOrderDetails} from '../details/requests';
import {type OrderShipment, shipmentLists, without} from '../shared/shipment';
import {dispatch, printLabel} from './requests';
import {targets, tracker} from './targets';
import {useCancellation} from './useCancellation';

/** What stands around a shipment. */
export interface ShipmentHost {
  /** Of the screen with the list. */
  listTracker?: PageTracker;
  /** Hears what the seller has made of it, and asks again. Lists show it by themselves. */
  onChange?: (shipment: OrderShipment) => void;
}

export interface ShipmentAction {
  onPress: () => void;
  /** Its call is on the way. */
  busy?: boolean;
}

/** What the seller can do with a shipment, by the server's names. */
export function useShipmentActions(
  shipment: OrderShipment,
  {listTracker, onChange}: ShipmentHost,
): Record<string, ShipmentAction | undefined> {
  const [, {goToOrders}] = useAppNavigator();
  const shipmentId = shipment.shipment_id ?? '';
  const dispatching = useAction(dispatch);
  const printing = useAction(printLabel);
  /** On a slow line it would go on offering what has been done until it has been asked for again. */
  const show = (change: (before: OrderShipment) => OrderShipment) => {
    changeRow(shipmentLists, shipmentId, change);
    if (onChange) onChange(change(shipment));
    else void renewRow(shipmentLists, shipmentId, fetchOrderDetails);
  };
  const cancelling = useCancellation(shipment, show);

  const trackShipment = () => {
    listTracker?.target('TRACK_SHIPMENT_BUTTON').click();
    const trackingID = shipment.shipment_tracking_id ?? undefined;
    goToOrders({screen: 'OrderTrack', params: {trackingID}});
  };

  const showLabel = () => {
    listTracker?.target('INVOICE_DETAILS_BUTTON').click();
    const orderID = shipment.orders?.[0]?.order_id ?? '';
    goToOrders({screen: 'InvoiceDetails', params: {shipmentID: shipmentId, orderID}});
  };

  const handOver = async () => {
    tracker.target(targets.DISPATCH).click();
    const result = await dispatching.run(shipmentId);
    if (!result) return;
    const {error} = result;
    if (!error) show(without('dispatch'));
    showToast(
      error ? serverWords(error, 'Something went wrong!') : 'Shipment is marked at Ready to Ship',
    );
  };

  const print = () => {
    tracker.target(targets.PRINT).click();
    void printing.run(shipmentId, shipment.order_item_id ?? '');
  };

  return {
    track_shipment: {onPress: trackShipment},
    create_label: {onPress: showLabel},
    dispatch: {onPress: handOver, busy: dispatching.busy},
    print_label: {onPress: print, busy: printing.busy},
    cancel: {onPress: cancelling.start, busy: cancelling.busy},
  };
}
