import {type Shipment} from '@/runtime/graphql/inputs.types';
import {changeRow, renewRow} from '@/runtime/net';
import {showToast} from '@/ui/overlays';
import {fetchOrderDetails} from '../details/requests';
import {shipmentLists, without} from '../shared/shipment';
import {packOrder} from './requests';

/** Packs a shipment and says how that went. */
export async function packAndTell(shipment: Shipment) {
  const result = await packOrder(shipment);
  const {error} = result;
  if (!error) {
    changeRow(shipmentLists, shipment.id, without('create_label'));
    void renewRow(shipmentLists, shipment.id, fetchOrderDetails);
  }
  showToast(error ? error.message || 'Something went wrong!' : 'Invoice created successfully');
  return result;
}
