import {type ShippedProduct} from '@/kits/shipmentCard';
import {type Optional} from '@/runtime/net';
import {ISSUE_STATUS} from '@/ui/display';
import {counted} from '@/ui/format';
import {SMART_ORDER_BADGE_LABELS, SMART_ORDER_STATUS_LABELS} from './labels';

type OrderLine = Optional<{
  order_id: string;
  order_item_id: string;
  order_date: string;
  sku: string;
  quantity: number;
  product_details: Optional<{title: string; product_image: string}>;
  pricing: Optional<{list_price: number}>;
  payment_type: string;
  status: string;
  dispatch_by_date: string;
  dispatch_after_date: string;
  replacement: boolean;
}>;

/** When each step was taken; empty for those to come. */
type ShipmentHistory = Optional<
  Record<'ordered_date' | 'approved' | 'packed' | 'rtd' | 'picked' | 'delivered', string>
>;

type Address = Optional<
  Record<'address_name' | 'line1' | 'line2' | 'city' | 'state' | 'pincode', string>
>;

/** A shipment as the lists of the warehouse programme tell it. */
export type SmartOrderShipment = Optional<{
  order_items: OrderLine[];
  tracking: Optional<{size: string}>;
  messages: Optional<{description: string; type: string}>[];
  shipment_history: ShipmentHistory;
  buyer: Optional<{shipping_address: Address}>;
}>;

type Text = string | number | null | undefined;

/** A short fact with its name. */
export interface Fact {
  title: string;
  value: Text;
}

interface Step extends Fact {
  status?: 'completed' | 'active' | 'upcoming';
}

/** A shipment as the screens show it. */
export interface SmartOrder {
  /** A shipment has none of its own: it is told by its first item. */
  id: string;
  listings: {
    product: ShippedProduct;
    sellingPrice: Text;
    itemId: Text;
    orderId: Text;
    orderDate: Text;
    panels: Fact[];
  }[];
  badges: {type: ISSUE_STATUS; value: string}[];
  messages: {text?: string | null; isWarning: boolean}[];
  orderDetailsSummary: {title: string; items: Step[]}[];
}

const toListing = (line: OrderLine): SmartOrder['listings'][number] => ({
  product: {
    title: line.product_details?.title,
    sku_id: line.sku,
    image_url: line.product_details?.product_image,
  },
  sellingPrice: line.pricing?.list_price,
  itemId: line.order_item_id,
  orderId: line.order_id,
  orderDate: line.order_date,
  panels: [
    {title: 'Order Type', value: line.replacement ? 'Replacement' : 'New Order'},
    ...(line.quantity == null ? [] : [{title: 'Quantity', value: counted(line.quantity, 'Unit')}]),
    {title: 'Dispatch By', value: line.dispatch_by_date || '-'},
  ],
});

/** A code that has no label yet keeps its badge. */
const labelOf = (labels: Readonly<Record<string, string | undefined>>, code: string) =>
  labels[code] ?? '';

/** Of several items the first that tells its status, and its payment, speaks for all. */
function badgesOf({order_items, tracking}: SmartOrderShipment): SmartOrder['badges'] {
  const size = tracking?.size;
  const status = order_items?.find(line => line.status)?.status;
  const payment = order_items?.find(line => line.payment_type)?.payment_type;
  return [
    size && {type: ISSUE_STATUS.SUCCESS, value: labelOf(SMART_ORDER_BADGE_LABELS, size)},
    status &&
      status !== 'unknown' && {
        type: ISSUE_STATUS.WARN,
        value: labelOf(SMART_ORDER_STATUS_LABELS, status),
      },
    payment && {type: ISSUE_STATUS.INFO, value: labelOf(SMART_ORDER_BADGE_LABELS, payment)},
  ].filter(badge => !!badge);
}

function timelineOf(history: ShipmentHistory): Step[] {
  const steps = [
    {title: 'Created', value: history.ordered_date},
    {title: 'Approved', value: history.approved},
    {title: 'Packed', value: history.packed},
    {title: 'Ready for Dispatch', value: history.rtd},
    {title: 'Picked', value: history.picked},
    {title: 'Delivered', value: history.delivered},
  ];
  return steps.map((step, index) => {
    const next = steps.at(index + 1);
    const isLatest = index < steps.length - 1 && !next?.value;
    return {...step, status: !step.value ? 'upcoming' : isLatest ? 'active' : 'completed'};
  });
}

function sectionsOf(shipment: SmartOrderShipment): SmartOrder['orderDetailsSummary'] {
  const first = shipment.order_items?.[0];
  const address = shipment.buyer?.shipping_address;
  const history = shipment.shipment_history;
  return [
    {title: 'Order Details', items: [{title: 'Order ID', value: first?.order_id}]},
    {title: 'Order Status', items: history ? timelineOf(history) : []},
    {
      title: 'Dispatch Details',
      items: [
        {title: 'After', value: first?.dispatch_after_date},
        {title: 'By', value: first?.dispatch_by_date},
      ],
    },
    {
      title: 'Buyer Details',
      items: [
        {title: 'Name', value: address?.address_name},
        {title: 'Address Line 1', value: address?.line1},
        {title: 'Address Line 2', value: address?.line2},
        {title: 'City', value: address?.city},
        {title: 'State', value: address?.state},
        {title: 'Pincode', value: address?.pincode},
      ],
    },
  ];
}

export function transformOrderData(shipment: SmartOrderShipment): SmartOrder {
  const lines = shipment.order_items ?? [];
  return {
    id: `${lines.at(0)?.order_id}/${lines.at(0)?.order_item_id}`,
    listings: lines.map(toListing),
    badges: badgesOf(shipment),
    messages: (shipment.messages ?? []).map(({description, type}) => ({
      text: description,
      isWarning: type === 'WARNING' || type === 'ERROR',
    })),
    orderDetailsSummary: sectionsOf(shipment),
  };
}
