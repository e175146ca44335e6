import {MakeRequest, type Optional} from '@/runtime/net';
import {type OrderShipment} from '../shared/shipment';

export type ShipmentPage = Optional<{
  shipments: OrderShipment[];
  has_more: boolean;
  next_page_id: string;
  total_count: number;
}>;

export interface OrdersQuery {
  status: string;
  sort_by: 'ORDER_DATE' | 'DISPATCH_BY_DATE';
  sort_order: 'ASC' | 'DESC';
}

export const fetchOrdersList = (page_id: string | null, query: OrdersQuery) =>
  MakeRequest<ShipmentPage>({path: '/orders/search', params: {page_id, batch_size: 10, ...query}});
