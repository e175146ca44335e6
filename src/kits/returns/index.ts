import {type Optional} from '@/runtime/net';

interface Listing {
  title: string;
  sub_title: string;
  sku_id: string;
  /** With places for the size. */
  image_url: string;
}

interface Order {
  order_item_id: string;
  delivered_date_display: string;
}

/** What a buyer sends back, in texts to read. */
export type ReturnItem = Optional<{
  return_id: string;
  tracking_id: string;
  /** In rupees. */
  total_value: number;
  user_comment: string;
  requested_date_display: string;
  return_type: string;
  return_reason: string;
  /** What the buyer asks for: the money back, or another piece. */
  request_type: string;
  /** Who ships: "ofs" is the marketplace. */
  service_profile: string;
  listing: Optional<Listing>;
  order: Optional<Order>;
}>;
