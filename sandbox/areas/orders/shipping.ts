import {Refusal} from '../../api';
import {type Area, type SellerCall} from '../../area';
import {pageFrom} from '../../paging';
import {labelOf, manifestOf} from './papers';
import {cancellationReasons, historyOf, toReply} from './replies';
import {allShipmentsOf, shipmentsOf, shipmentWith} from '../../shop/orders';
import {
  advance,
  awaitsPickup,
  couriers,
  hasLabel,
  phases,
  type Shipment,
} from '../../shop/shipment';

const sortKeys: Record<string, 'orderedAt' | 'dispatchBy'> = {
  ORDER_DATE: 'orderedAt',
  DISPATCH_BY_DATE: 'dispatchBy',
};

function page(call: SellerCall, found: Shipment[]) {
  const {page_id = '0', batch_size, sort_by, sort_order} = call.query;
  const key = sortKeys[sort_by];
  const direction = sort_order === 'ASC' ? 1 : -1;
  // Of what leaves with one pickup the packed parcels come first.
  const sorted = found.toSorted(
    (a, b) => direction * a[key].diff(b[key]) || Number(hasLabel(b)) - Number(hasLabel(a)),
  );
  const {rows, hasMore, next} = pageFrom(sorted, page_id, batch_size);
  return {
    shipments: rows.map(shipment => toReply(shipment, call)),
    has_more: hasMore,
    next_page_id: next,
    total_count: sorted.length,
  };
}

const shipmentOf = ({shop, params}: SellerCall) => shipmentWith(shop, 'id', params.id);

const awaitingPickup = ({shop}: SellerCall) => shipmentsOf(shop).filter(awaitsPickup);

export const shipping: Area = {
  sellerRoutes: {
    'GET /orders/search': (call: SellerCall) =>
      page(
        call,
        shipmentsOf(call.shop).filter(({phase}) => phases[phase].status === call.query.status),
      ),

    'GET /orders/search_by_id'(call: SellerCall) {
      const hasTerm = (id: string) => id === call.query.search_term;
      const found = allShipmentsOf(call.shop).filter(
        ({trackingId, lines}) =>
          hasTerm(trackingId) || lines.some(line => hasTerm(line.orderId) || hasTerm(line.itemId)),
      );
      return page(call, found);
    },

    'GET /orders/shipment/:id': (call: SellerCall) => toReply(shipmentOf(call), call),

    'GET /orders/tracking/:id': ({shop, params}: SellerCall) => ({
      tracking_histories: historyOf(shipmentWith(shop, 'trackingId', params.id)),
    }),

    'POST /orders/shipments/:id/update/mark_rts': (call: SellerCall) =>
      advance(shipmentOf(call), 'packed', 'readyToShip'),

    'POST /orders/shipments/:id/update/mark_cancel'(call: SellerCall<Cancellation>) {
      const {cancel_reason, group_ids} = call.body;
      const shipment = shipmentOf(call);
      const reason = cancellationReasons.find(known => known.reason === cancel_reason);
      const isLeaving = ({itemId}: {itemId: string}) => group_ids.includes(`G-${itemId}`);
      const leaving = shipment.lines.filter(isLeaving);
      if (!reason || leaving.length === 0 || !phases[shipment.phase].actions.includes('cancel')) {
        throw new Refusal(400, {message: 'This cannot be cancelled'});
      }
      const cancelled = {phase: 'cancelled', cancelledBecause: reason.label} as const;
      if (leaving.length === shipment.lines.length) {
        Object.assign(shipment, cancelled);
      } else {
        // The rest still ships.
        shipment.lines = shipment.lines.filter(line => !isLeaving(line));
        const id = `${shipment.id}-${leaving[0].itemId}`;
        shipmentsOf(call.shop).push({...shipment, ...cancelled, id, lines: leaving});
      }
    },

    'GET /orders/shipments/:id/label'(call: SellerCall) {
      const shipment = shipmentOf(call);
      if (!hasLabel(shipment)) {
        throw new Refusal(404, {message: `${shipment.id} has no label yet`});
      }
      return labelOf(shipment, call.shop);
    },

    'GET /orders/pickup_vendors'(call: SellerCall) {
      const waiting = awaitingPickup(call);
      const codes = [...new Set(waiting.map(({courier}) => courier))].sort();
      return {
        count: codes.length,
        vendors: codes.map(code => ({
          pick_up_vendor: {vendor_code: code, vendor_name: couriers[code]},
          order_count: waiting.filter(({courier}) => courier === code).length,
          pick_up_slot_display: '4 PM - 6 PM',
        })),
      };
    },

    'GET /orders/manifest'(call: SellerCall) {
      const {vendor_code} = call.query;
      const handedOver = awaitingPickup(call).filter(({courier}) => courier === vendor_code);
      if (handedOver.length === 0) throw new Refusal(404, {message: 'No orders for this pickup'});
      return manifestOf(handedOver, call.shop);
    },
  },
};

interface Cancellation {
  cancel_reason: string;
  group_ids: string[];
}
