import {type SellerCall} from '../../area';
import {pictureAddress} from '../../shop/pictures';
import {momentText} from '../../texts';
import {type SmartShipment} from './orders';

const statuses = {
  urgent: 'approved.seller_approved',
  open: 'packed',
  handover: 'ready_to_ship',
  upcoming: 'on_hold',
};

/** How many of its steps a shipment has behind it. */
const stepsDone = {upcoming: 1, urgent: 2, open: 3, handover: 4};

function historyOf({stage, orderedAt}: SmartShipment) {
  const steps = ['ordered_date', 'approved', 'packed', 'rtd', 'picked', 'delivered'];
  return Object.fromEntries(
    steps.map((step, index) => [
      step,
      index < stepsDone[stage] ? momentText(orderedAt.add(index * 9, 'minute')) : '',
    ]),
  );
}

/** A shipment as the lists tell it. */
export const toRow = (shipment: SmartShipment, {origin}: SellerCall) => ({
  order_items: shipment.lines.map(({orderId, itemId, listing, quantity}) => ({
    order_id: orderId,
    order_item_id: itemId,
    order_date: momentText(shipment.orderedAt),
    sku: listing.skuId,
    quantity,
    product_details: {
      title: listing.product.title,
      product_image: pictureAddress(listing.product, origin),
    },
    pricing: {list_price: listing.price},
    payment_type: shipment.payment,
    status: statuses[shipment.stage],
    dispatch_by_date: momentText(shipment.dispatchBy),
    dispatch_after_date: momentText(shipment.orderedAt),
    replacement: itemId.endsWith('41'),
  })),
  tracking: {size: shipment.size},
  messages:
    shipment.alert === 'BREACHED'
      ? [{type: 'WARNING', description: 'This order should have left the warehouse by now.'}]
      : undefined,
  shipment_history: historyOf(shipment),
  buyer: {
    shipping_address: {
      address_name: shipment.buyer.name,
      line1: shipment.buyer.street,
      line2: '',
      city: shipment.buyer.city,
      state: shipment.buyer.state,
      pincode: shipment.buyer.pin,
    },
  },
});

/** The rounds in which these shipments are collected. */
export function toPicklists(shipments: SmartShipment[]) {
  const ids = [...new Set(shipments.map(({picklistId}) => picklistId))];
  return ids.map(pick_list_id => {
    const collected = shipments.filter(({picklistId}) => picklistId === pick_list_id);
    const count = (round: SmartShipment['round']) =>
      collected.filter(shipment => shipment.round === round).length;
    return {
      pick_list_id,
      type: collected[0].size,
      created_at: momentText(collected[0].orderedAt.add(20, 'minute')),
      total_shipments_count: collected.length,
      pending_shipments_count: count('PENDING'),
      sidelined_shipments_count: count('SIDELINED'),
      active_shipments_label_created_count: count('LABEL_READY'),
    };
  });
}
