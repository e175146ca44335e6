import {type RequestResult, usePaginationReq} from '@/runtime/net';
import {shipmentLists, type ShipmentPage} from '../shared/shipment';

export type FetchShipments<Query> = (
  pageId: string | null,
  query: Query,
) => Promise<RequestResult<ShipmentPage>>;

export const useShipmentList = <Query>(fetchPage: FetchShipments<Query>) =>
  usePaginationReq(fetchPage, {
    concatenator: shipmentLists,
    getPageId: page => page.next_page_id,
    isKept: true,
  });
