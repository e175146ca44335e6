import {apiPath, dataOf, MakeRequest, readWith} from '@/runtime/net';
import {saveAndShow} from '@/ui/files';
import {fetchOrderDetails} from '../details/requests';

const readShipment = async (id: string) => dataOf(readWith(await fetchOrderDetails(id), 'orders'));

/** What can be done with a shipment tells how far it has come. */
export const actionsOf = async (shipmentId: string): Promise<string[]> =>
  (await readShipment(shipmentId)).shipment_actions ?? [];

export const dispatch = (shipmentId: string) =>
  MakeRequest({
    method: 'post',
    changes: 'orders',
    path: apiPath`orders/shipments/${shipmentId}/update/mark_rts`,
    async isDone() {
      const offered = await actionsOf(shipmentId);
      // A parcel may be tracked from its label on.
      return offered.includes('track_shipment') && !offered.includes('dispatch');
    },
  });

export const cancelShipment = (shipmentId: string, group_ids: string[], cancel_reason: string) =>
  MakeRequest({
    method: 'post',
    changes: 'orders',
    path: apiPath`orders/shipments/${shipmentId}/update/mark_cancel`,
    body: {cancel_reason, group_ids},
    async isDone() {
      const {shipment_actions, orders} = await readShipment(shipmentId);
      // Where only some items were cancelled, the rest still ships.
      const isThere = orders?.some(({group_id}) => group_ids.includes(group_id ?? ''));
      return !isThere || !shipment_actions?.length;
    },
  });

/** Shows the label, or says that none came. */
export const printLabel = (shipmentId: string, orderItemId: string) =>
  saveAndShow(
    apiPath`orders/shipments/${shipmentId}/label`,
    `order_${orderItemId}_${Date.now()}.pdf`,
    'Failed to download Label',
  );
