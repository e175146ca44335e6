import {downloadFile} from '@/runtime/files';
import {apiPath, MakeRequest} from '@/runtime/net';

export const dispatch = (shipmentId: string) =>
  MakeRequest({
    method: 'post',
    changes: 'orders',
    path: apiPath`orders/shipments/${shipmentId}/update/mark_rts`,
  });

export const cancelShipment = (shipmentId: string, group_ids: string[], cancel_reason: string) =>
  MakeRequest({
    method: 'post',
    changes: 'orders',
    path: apiPath`orders/shipments/${shipmentId}/update/mark_cancel`,
    body: {cancel_reason, group_ids},
  });

/** Saves the label and opens it; resolves false when that fails. */
export const printLabel = (shipmentId: string, orderItemId: string) =>
  downloadFile(
    apiPath`orders/shipments/${shipmentId}/label`,
    `order_${orderItemId}_${Date.now()}.pdf`,
    {},
    true,
  );
