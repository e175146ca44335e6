import {MakeRequest, type RequestResult} from '@/runtime/net';
import {type OrderShipment} from '../shared/shipment';

export interface ShipmentPage {
  shipments?: OrderShipment[] | null;
  has_more?: boolean | null;
  next_page_id?: string | null;
  total_count?: number | null;
}

export interface OrdersQuery {
  status: string;
  sort_by: 'ORDER_DATE' | 'DISPATCH_BY_DATE';
  sort_order: 'ASC' | 'DESC';
}

export const fetchOrdersList = (
  pageId: string | null,
  query: OrdersQuery,
): Promise<RequestResult<ShipmentPage>> =>
  MakeRequest({path: '/orders/search', params: {page_id: pageId, batch_size: 10, ...query}});
