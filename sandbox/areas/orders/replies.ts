import {type ApiRequest} from '../../api';
import {addressOf} from '../../shop/buyers';
import {type Listing} from '../../shop/listings';
import {pictureAddress} from '../../shop/pictures';
import {dayText, momentText, rupees} from '../../texts';
import {couriers, hasLabel, isLate, type Line, phases, type Shipment} from './shipments';

export const cancellationReasons = [
  {reason: 'OUT_OF_STOCK', label: 'Product is out of stock'},
  {reason: 'DAMAGED', label: 'Product is damaged'},
  {reason: 'WRONG_PRICE', label: 'Listed at a wrong price'},
];

export const listingReply = ({id, skuId, product}: Listing, {origin}: ApiRequest) => ({
  listing_id: id,
  title: product.title,
  sku_id: skuId,
  image_url: pictureAddress(product, origin),
});

/** A shipment as the mobile API tells it. */
export const toReply = (shipment: Shipment, request: ApiRequest) => ({
  shipment_id: shipment.id,
  shipment_tracking_id: hasLabel(shipment) ? shipment.trackingId : undefined,
  shipment_type_display: 'Standard',
  total_orders_count: shipment.lines.length,
  dispatch_after_date_display: dayText(shipment.dispatchAfter),
  dispatch_by_date_display: momentText(shipment.dispatchBy),
  procurement_sla: '2 days',
  customer_name: shipment.buyer.name,
  address_display: addressOf(shipment.buyer),
  cancellation_reasons: cancellationReasons,
  shipment_actions: phases[shipment.phase].actions,
  orders: shipment.lines.map(line => orderOf(line, shipment, request)),
});

function orderOf(line: Line, shipment: Shipment, request: ApiRequest) {
  const {phase, orderedAt, cancelledBecause} = shipment;
  const late = isLate(shipment);
  return {
    order_id: line.orderId,
    order_item_id: line.itemId,
    group_id: `G-${line.itemId}`,
    listing: listingReply(line.listing, request),
    quantity: line.quantity,
    total_price: rupees(line.price * line.quantity),
    shipping_charge: rupees(40),
    order_date_display: momentText(orderedAt),
    sla_breached: late,
    order_state_display: phases[phase].display,
    order_state_reason_display: late ? 'This order should have left by now' : cancelledBecause,
    payment_type: shipment.isPaid ? 'Prepaid' : 'Cash on Delivery',
    freebie_order_items: line.gift
      ? [{listing: listingReply(line.gift, request), quantity: line.quantity}]
      : [],
  };
}

/** What happened to a shipment on its way, the latest first. */
export function historyOf({phase, buyer, orderedAt, courier}: Shipment) {
  const events: [description: string, city: string, hours: number][] = [
    [`Picked up by ${couriers[courier]}`, 'Bengaluru', 20],
    ['Reached the sorting centre', 'Hubballi', 34],
    [`Delivered to ${buyer.name}`, buyer.city, 60],
  ];
  return events
    .slice(0, phase === 'delivered' ? 3 : 2)
    .filter(([, , hours]) => orderedAt.add(hours, 'hour').valueOf() < Date.now())
    .reverse()
    .map(([description, city, hours]) => ({
      date_display: momentText(orderedAt.add(hours, 'hour')),
      description,
      city,
    }));
}
