import {
  type Concatenator,
  type ListMap,
  listMapConcatenator,
  type RequestResult,
  usePaginationReq,
} from '@/runtime/net';
import {type OrderShipment} from '../shared/shipment';
import {type ShipmentPage} from './requests';

type Shipments = ListMap<OrderShipment, undefined>;

export type FetchShipments<Query> = (
  pageId: string | null,
  query: Query,
) => Promise<RequestResult<ShipmentPage>>;

const join = listMapConcatenator<ShipmentPage, OrderShipment>({
  getList: page => page.shipments,
  getItemId: shipment => shipment.shipment_id ?? '',
  hasMore: page => page.has_more,
});

/** Only some pages tell the total. */
const concatenator: Concatenator<ShipmentPage, Shipments> = (previous, page, position) => ({
  ...join(previous, page, position),
  total: page.total_count || previous?.total || 0,
});

export const useShipmentList = <Query>(fetchPage: FetchShipments<Query>) =>
  usePaginationReq(fetchPage, {concatenator, getPageId: page => page.next_page_id});
