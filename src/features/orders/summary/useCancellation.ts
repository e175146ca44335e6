import {useAction, serverWords} from '@/runtime/net';
import {showToast} from '@/ui/overlays';
import {choose, chooseSeveral} from '@/ui/select';
import {type OrderShipment, type ShipmentOrder} from '../shared/shipment';
import {cancelShipment} from './requests';
import {targets, tracker} from './targets';

/** Where there is a choice, the seller says what to cancel. */
async function chooseItems(orders: ShipmentOrder[]): Promise<string[] | undefined> {
  const [order] = orders;
  if (orders.length > 1) {
    const items = await chooseSeveral({
      title: 'Select the item to cancel',
      options: orders.map(({group_id, listing}) => ({
        id: group_id ?? '',
        label: listing?.title ?? '',
      })),
      ifNone: 'Please select atleast one order to cancel!',
    });
    return items?.map(({id}) => id);
  }
  if (order?.order_id) return [order.group_id ?? ''];
  showToast(order ? 'Something went wrong!' : 'Order cannot be cancelled!');
}

/** Where nothing is left to ship, there is nothing to do either. */
function withoutItems(shipment: OrderShipment, groupIds: string[]): OrderShipment {
  const staying = shipment.orders?.filter(({group_id}) => !groupIds.includes(group_id ?? ''));
  return staying?.length ? {...shipment, orders: staying} : {...shipment, shipment_actions: []};
}

/** Asks what to cancel and why. Then cancels it, and has it shown. */
export function useCancellation(
  shipment: OrderShipment,
  show: (change: (before: OrderShipment) => OrderShipment) => void,
) {
  const {busy, run} = useAction(cancelShipment);

  const start = async () => {
    const groupIds = await chooseItems(shipment.orders ?? []);
    if (!groupIds) return;
    const reason = await choose({
      title: 'Select reason for cancellation',
      options: (shipment.cancellation_reasons ?? []).map(({reason: id, label}) => ({id, label})),
    });
    if (!reason) return;
    if (!reason.id) return showToast('Something went wrong. Please Retry');
    tracker.target(targets.CANCEL).click();
    const result = await run(shipment.shipment_id ?? '', groupIds, reason.id);
    if (!result) return;
    const {error} = result;
    if (!error) show(before => withoutItems(before, groupIds));
    showToast(
      error ? serverWords(error, 'Something went wrong!') : 'Shipment is marked as Cancelled',
    );
  };
  return {busy, start};
}
