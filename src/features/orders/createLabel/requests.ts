import {apiPath, MakeRequest} from '@/runtime/net';
import {type Listing} from '../shared/shipment';

/** A line of the shipment that is being packed. */
export interface InvoiceItem {
  order_item_id: string;
  quantity?: number;
  /** How many IMEI numbers the line needs. */
  serial_number_count?: number;
  listing?: Listing;
}

export interface InvoiceInfo {
  orders_invoicing_info?: {primary_item: InvoiceItem}[];
  invoice_date_upper_limit?: string;
  /** Why the shipment cannot be invoiced now. */
  dynamic_widgets?: {errors?: {message: string}[]};
}

export const fetchInvoice = (shipmentId: string) =>
  MakeRequest<InvoiceInfo>({path: apiPath`orders/shipments/${shipmentId}/invoice_info`});
