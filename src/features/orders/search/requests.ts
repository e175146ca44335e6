import {MakeRequest} from '@/runtime/net';
import {type ShipmentPage} from '../shared/shipment';

/** Finds shipments by the id of an order, of one of its items, or of the parcel. */
export const fetchShipmentsById = (page_id: string | null, search_term: string) =>
  MakeRequest<ShipmentPage>({
    path: '/orders/search_by_id',
    params: {
      page_id,
      batch_size: 10,
      sort_by: 'ORDER_DATE',
      sort_order: 'DESC',
      status: 'UNKNOWN',
      search_term,
    },
  });
