import {MakeRequest} from '@/runtime/net';
import {type ShipmentPage} from '../shared/shipment';

export interface OrdersQuery {
  status: string;
  sort_by: 'ORDER_DATE' | 'DISPATCH_BY_DATE';
  sort_order: 'ASC' | 'DESC';
}

export const fetchOrdersList = (page_id: string | null, query: OrdersQuery) =>
  MakeRequest<ShipmentPage>({path: '/orders/search', params: {page_id, batch_size: 10, ...query}});
