import {listMapConcatenator, type RequestResult, usePaginationReq} from '@/runtime/net';
import {type OrderShipment} from '../shared/shipment';
import {type ShipmentPage} from './requests';

export type FetchShipments<Query> = (
  pageId: string | null,
  query: Query,
) => Promise<RequestResult<ShipmentPage>>;

const concatenator = listMapConcatenator<ShipmentPage, OrderShipment>({
  getList: page => page.shipments,
  getItemId: shipment => shipment.shipment_id ?? '',
  getTotal: page => page.total_count,
  hasMore: page => page.has_more,
});

export const useShipmentList = <Query>(fetchPage: FetchShipments<Query>) =>
  usePaginationReq(fetchPage, {concatenator, getPageId: page => page.next_page_id, isKept: true});
