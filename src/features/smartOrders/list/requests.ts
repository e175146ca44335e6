import {MakeRequest, type Optional} from '@/runtime/net';
import {type SmartOrder, type SmartOrderShipment, transformOrderData} from '../records/smartOrder';
import {
  type SmartPicklist,
  type SmartPicklistRecord,
  transformPicklistData,
} from '../records/smartPicklist';

export interface SmartOrdersFilter {
  key: string;
  value: string;
  count?: number | null;
}

export type SmartOrdersListReply = Optional<{
  /** `data`, or one of the others: each list of orders has its own. */
  entity: Optional<{
    data: SmartOrderShipment[];
    open_order: SmartOrderShipment[];
    pick_list: SmartPicklistRecord[];
  }>;
  filters: SmartOrdersFilter[];
  total: number;
  has_more: boolean;
  next_token: string;
}>;

export interface SmartOrdersQuery {
  /** Without the filter: "orders/smart/open". */
  path: string;
  warehouseId: string;
  /** Empty for the filter that the list begins with. */
  filter: string;
  /** What the list wants otherwise than the others. */
  body?: {sort_column?: string; vendor_group_codes?: string[]};
}

export const inWarehouse = (warehouseId: string) => ({X_LOCATION_ID: warehouseId});

/** A filter also comes from links. None may turn the call to another address. */
const asPath = (filter: string) =>
  /[?#]|(^|\/)\.{1,2}(\/|$)/.test(filter) ? '' : encodeURI(filter);

export const fetchOrdersList = (
  page_id: string | null,
  {path, warehouseId, filter, body}: SmartOrdersQuery,
) =>
  MakeRequest<SmartOrdersListReply>({
    method: 'post',
    changes: 'nothing',
    path: `${path}/${asPath(filter)}`,
    headers: inWarehouse(warehouseId),
    body: {sort_column: 'ORDER_DATE', sort_order: 'DESC', page_id, batch_size: 10, ...body},
  });

export type SmartRow = SmartOrder | SmartPicklist;

export const isPicklist = (row: SmartRow): row is SmartPicklist => 'picklistId' in row;

/** A shipment without items has nothing to show. */
export function rowsOf({entity}: SmartOrdersListReply): SmartRow[] {
  const shipments = entity?.data ?? entity?.open_order;
  return shipments
    ? shipments.filter(({order_items}) => order_items?.length).map(transformOrderData)
    : (entity?.pick_list ?? []).map(transformPicklistData);
}
