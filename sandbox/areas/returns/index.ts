import {type Area, type SellerCall} from '../../area';
import {pageOf} from '../../paging';
import {momentText} from '../../texts';
import {listingReply} from '../orders/replies';
import {type Return, returnsOf} from '../../shop/returns';

/** A return with its codes, as GraphQL tells it. */
const toRow = (returned: Return, call: SellerCall) => ({
  return_id: returned.id,
  tracking_id: returned.trackingId,
  total_value: returned.line.price * returned.line.quantity,
  user_comment: returned.comment,
  requested_date: returned.requestedAt.toISOString(),
  requested_date_display: momentText(returned.requestedAt),
  completed_date: returned.completedAt?.toISOString(),
  completed_date_display: returned.completedAt && momentText(returned.completedAt),
  return_type: returned.type,
  return_reason: returned.reason,
  sub_reason: returned.subReason,
  return_actions: returned.action,
  // Every third parcel left from a warehouse of the marketplace.
  service_profile: returned.id.endsWith('3') ? 'ofs' : 'seller_fulfilled',
  listing: {
    ...listingReply(returned.line.listing, call),
    osn: returned.line.listing.product.osn,
    sub_title: returned.line.listing.product.brand,
    brand: returned.line.listing.product.brand,
    product_images: [],
  },
  order: {
    order_id: returned.line.orderId,
    order_item_id: returned.line.itemId,
    order_item_unit_id: `${returned.line.itemId}-1`,
    return_item_unit_id: `${returned.id}-1`,
    quantity: returned.line.quantity,
    delivered_date: returned.deliveredAt.toISOString(),
    delivered_date_display: momentText(returned.deliveredAt),
  },
});

const requestTypes: Record<string, string> = {
  wait_exchange: 'Exchange',
  replace_expect: 'Replacement',
  refund_expect: 'Refund',
};

const words = (code: string) =>
  code
    .split('_')
    .map(word => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');

/** The same with texts to read in place of the codes, as the mobile API tells it. */
function toReadableRow(returned: Return, call: SellerCall) {
  const row = toRow(returned, call);
  return {
    ...row,
    return_type: words(row.return_type),
    return_reason: words(row.return_reason),
    sub_reason: words(row.sub_reason),
    request_type: requestTypes[returned.action],
  };
}

function page<Row>(found: Row[], number: string, size: string) {
  const {rows, hasMore} = pageOf(found, number, size);
  return {returns: rows, has_more: hasMore, total_count: found.length};
}

const hasTerm = ({id, trackingId, line}: Return, term: string) =>
  [id, trackingId, line.itemId, line.orderId].includes(term.trim());

interface Arriving {
  nextPage: string;
  page_size: string;
  return_status: string;
  locationId: string;
}

/** What buyers send back. */
export const returns: Area = {
  sellerRoutes: {
    'GET /returns'(call: SellerCall) {
      const {return_status, search_term, batch_no = '1', batch_size = '10'} = call.query;
      const isCompleted = return_status === 'COMPLETED';
      const found = returnsOf(call.shop)
        .filter(({phase}) => !return_status || (phase === 'completed') === isCompleted)
        .filter(returned => search_term === undefined || hasTerm(returned, search_term));
      const rows = found.map(returned => toReadableRow(returned, call));
      return {...page(rows, batch_no, batch_size), count: rows.length};
    },
  },

  rootFields: {
    returns_getReturns(asked: Arriving, call: SellerCall) {
      const {nextPage, page_size, return_status, locationId} = asked;
      const phaseAsked = return_status === 'reaching_today' ? 'reachingToday' : return_status;
      const arriving = returnsOf(call.shop).filter(
        ({phase, placeId}) => phase === phaseAsked && placeId === locationId,
      );
      return page(
        arriving.map(returned => toRow(returned, call)),
        nextPage,
        page_size,
      );
    },
  },

  schema: /* GraphQL */ `
    extend type Query {
      returns_getReturns(
        nextPage: String
        page_size: String
        return_status: String
        return_substatus: String
        sellerType: String
        filterByFullfillment: [String]
        filterByReturnType: [String]
        locationId: String
        out_for_delivery: OutForDelivery
        promise_breach: String
      ): ReturnsPage
    }
    input OutForDelivery {
      from_date: String
      to_date: String
    }
    type ReturnsPage {
      has_more: Boolean
      total_count: Int
      returns: [ReturnsItem!]
    }
    type ReturnsItem {
      return_id: String!
      tracking_id: String
      total_value: Float
      user_comment: String
      requested_date: String
      requested_date_display: String
      completed_date: String
      completed_date_display: String
      return_type: String
      return_reason: String
      sub_reason: String
      request_type: String
      return_actions: String
      service_profile: String
      listing: ReturnsListing
      order: ReturnsOrder
    }
    type ReturnsListing {
      listing_id: String
      osn: String
      sku_id: String
      title: String
      sub_title: String
      brand: String
      product_images: [ReturnsImage!]
      image_url: String
    }
    type ReturnsImage {
      url: String
    }
    type ReturnsOrder {
      quantity: Int
      delivered_date: String
      delivered_date_display: String
      order_item_id: String
      order_id: String
      order_item_unit_id: String
      return_item_unit_id: String
    }
  `,
};
