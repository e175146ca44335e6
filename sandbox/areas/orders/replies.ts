import dayjs, {type Dayjs} from 'dayjs';
import {type ApiRequest} from '../../api';
import {addressOf} from '../../shop/buyers';
import {pickupAfter} from '../../shop/calendar';
import {type Listing} from '../../shop/listings';
import {pictureAddress} from '../../shop/pictures';
import {dayText, momentText, rupees} from '../../texts';
import {couriers, hasLabel, isLate, type Line, phases, type Shipment} from '../../shop/shipment';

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
export function historyOf({phase, buyer, courier, dispatchedAt, deliveredAt}: Shipment) {
  if (!dispatchedAt) return [];
  const pickedUpAt = pickupAfter(dispatchedAt);
  const arrival = phase === 'delivered' ? `Delivered to ${buyer.name}` : 'Nobody was at home';
  const events: [description: string, city: string, at?: Dayjs][] = [
    ['Ready for the courier', 'Bengaluru', dispatchedAt],
    [`Picked up by ${couriers[courier]}`, 'Bengaluru', pickedUpAt],
    ['Reached the sorting centre', 'Hubballi', pickedUpAt.add(6, 'hour')],
    [arrival, buyer.city, deliveredAt],
  ];
  return events
    .reverse()
    .flatMap(([description, city, at]) =>
      at?.isBefore(dayjs()) ? [{date_display: momentText(at), description, city}] : [],
    );
}
