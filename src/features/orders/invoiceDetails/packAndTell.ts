import {type Shipment} from '@/runtime/graphql/inputs.types';
import {changeRow, renewRow} from '@/runtime/net';
import {showToast} from '@/ui/overlays';
import {fetchOrderDetails} from '../details/requests';
import {type OrderShipment, shipmentLists} from '../shared/shipment';
import {packOrder} from './requests';

/** What it offers besides, only the server knows. */
const withLabel = (shipment: OrderShipment): OrderShipment => ({
  ...shipment,
  shipment_actions: shipment.shipment_actions?.map(offered =>
    offered === 'create_label' ? 'print_label' : offered,
  ),
});

/** Packs a shipment and says how that went. */
export async function packAndTell(shipment: Shipment) {
  const result = await packOrder(shipment);
  const {error} = result;
  if (!error) {
    changeRow(shipmentLists, shipment.id, withLabel);
    void renewRow(shipmentLists, shipment.id, fetchOrderDetails);
  }
  showToast(error ? error.message || 'Something went wrong!' : 'Invoice created successfully');
  return result;
}
