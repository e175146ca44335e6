import {type ShippedProduct} from '@/kits/shipmentCard';
import {listMapConcatenator, type Optional} from '@/runtime/net';

/** One order item of a shipment. */
export type ShipmentOrder = Optional<{
  order_id: string;
  order_item_id: string;
  /** What can only be cancelled together. */
  group_id: string;
  listing: ShippedProduct;
  quantity: number;
  total_price: number | string;
  shipping_charge: number | string;
  order_date_display: string;
  sla_breached: boolean;
  order_state_display: string;
  order_state_reason_display: string;
  payment_type: string;
  /** What ships along for nothing. */
  freebie_order_items: Optional<{listing: ShippedProduct; quantity: number}>[];
}>;

/** A shipment as the server tells it. */
export type OrderShipment = Optional<{
  shipment_id: string;
  shipment_tracking_id: string;
  shipment_type_display: string;
  total_orders_count: number;
  dispatch_after_date_display: string;
  dispatch_by_date_display: string;
  procurement_sla: string;
  customer_name: string;
  address_display: string;
  cancellation_reasons: {reason: string; label: string}[];
  /** What the server allows now, in the order in which it is shown. */
  shipment_actions: string[];
  orders: ShipmentOrder[];
  order_item_id: string;
}>;

export type ShipmentPage = Optional<{
  shipments: OrderShipment[];
  has_more: boolean;
  next_page_id: string;
  total_count: number;
}>;

/** Joins the pages of every list of shipments. */
export const shipmentLists = listMapConcatenator<ShipmentPage, OrderShipment>({
  getList: page => page.shipments,
  getItemId: shipment => shipment.shipment_id ?? '',
  getTotal: page => page.total_count,
  hasMore: page => page.has_more,
});

export const without = (action: string) => (shipment: OrderShipment) => ({
  ...shipment,
  shipment_actions: shipment.shipment_actions?.filter(offered => offered !== action),
});
