import {apiPath, MakeRequest} from '@/runtime/net';
import {type OrderShipment} from '../shared/shipment';

export const fetchOrderDetails = (shipmentId: string, status = 'UNKNOWN') =>
  MakeRequest<OrderShipment>({path: apiPath`orders/shipment/${shipmentId}`, params: {status}});
