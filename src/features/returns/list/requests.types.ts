// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';
import {type OutForDelivery} from '@/runtime/graphql/inputs.types';

export type PostReturnsGetReturnsDataDocument = TypedDocumentNode<
  {
    returnsData: {
      has_more: boolean | null;
      total_count: number | null;
      returns: ArrivingReturn[] | null;
    } | null;
  },
  {
    nextPage?: string | null;
    page_size?: string | null;
    return_status?: string | null;
    return_substatus?: string | null;
    sellerType?: string | null;
    filterByFullfillment?: Array<string | null> | null;
    filterByReturnType?: Array<string | null> | null;
    locationId?: string | null;
    out_for_delivery?: OutForDelivery | null;
    promise_breach?: string | null;
  }
>;

export type ArrivingReturn = {
  total_value: number | null;
  return_id: string;
  user_comment: string | null;
  requested_date: string | null;
  completed_date: string | null;
  return_type: string | null;
  return_reason: string | null;
  sub_reason: string | null;
  tracking_id: string | null;
  request_type: string | null;
  service_profile: string | null;
  requested_date_display: string | null;
  completed_date_display: string | null;
  return_actions: string | null;
  listing: {
    listing_id: string | null;
    osn: string | null;
    sku_id: string | null;
    title: string | null;
    sub_title: string | null;
    brand: string | null;
    product_images: Array<{url: string | null}> | null;
    image_url: string | null;
  } | null;
  order: {
    quantity: number | null;
    delivered_date: string | null;
    order_item_id: string | null;
    order_id: string | null;
    order_item_unit_id: string | null;
    return_item_unit_id: string | null;
    delivered_date_display: string | null;
  } | null;
};
