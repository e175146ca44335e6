import {MakeRequest, type RequestResult} from '@/runtime/net';
import {type ShipmentPage} from '../list/requests';

/** Finds shipments by the id of an order, of one of its items, or of the parcel. */
export const fetchShipmentsById = (
  pageId: string | null,
  search_term: string,
): Promise<RequestResult<ShipmentPage>> =>
  MakeRequest({
    path: '/orders/search_by_id',
    params: {
      page_id: pageId,
      batch_size: 10,
      sort_by: 'ORDER_DATE',
      sort_order: 'DESC',
      status: 'UNKNOWN',
      search_term,
    },
  });
