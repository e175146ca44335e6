import {useAction} from '@/runtime/net';
import {showToast, useHelperViews} from '@/ui/overlays';
import {SelectDrawer} from '@/ui/select';
import {type OrderShipment} from '../shared/shipment';
import {cancelShipment} from './requests';
import {targets, tracker} from './targets';

/** Asks what to cancel, where there is a choice, and why. Then cancels it. */
export function useCancellation(shipment: OrderShipment) {
  const orders = shipment.orders ?? [];
  const {drawer} = useHelperViews();
  const {busy, run} = useAction(cancelShipment);

  const cancel = async (groupIds: string[], reason: string) => {
    tracker.target(targets.CANCEL).click();
    const result = await run(shipment.shipment_id ?? '', groupIds, reason);
    if (!result) return;
    showToast(result.error ? 'Something went wrong!' : 'Shipment is marked as Cancelled');
  };

  const askReason = (groupIds: string[]) =>
    drawer.show(
      <SelectDrawer
        title="Select reason for cancellation"
        selectionType="SINGLE"
        options={(shipment.cancellation_reasons ?? []).map(({reason, label}) => ({
          id: reason,
          label,
        }))}
        onCancel={drawer.hide}
        onChange={reason => {
          drawer.hide();
          if (reason?.id) void cancel(groupIds, reason.id);
          else showToast('Something went wrong. Please Retry');
        }}
      />,
    );

  const askItems = () =>
    drawer.show(
      <SelectDrawer
        title="Select the item to cancel"
        selectionType="MULTIPLE"
        options={orders.map(({group_id, listing}) => ({
          id: group_id ?? '',
          label: listing?.title ?? '',
        }))}
        onCancel={drawer.hide}
        onChange={items => {
          if (items.length > 0) askReason(items.map(({id}) => id));
          else showToast('Please select atleast one order to cancel!');
        }}
      />,
    );

  const start = () => {
    const [order] = orders;
    if (orders.length > 1) askItems();
    else if (!order) showToast('Order cannot be cancelled!');
    else if (!order.order_id) showToast('Something went wrong!');
    else askReason([order.group_id ?? '']);
  };
  return {busy, start};
}
