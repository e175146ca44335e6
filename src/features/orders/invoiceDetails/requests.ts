import {type ShippedProduct} from '@/kits/shipmentCard';
import {gql, mutate} from '@/runtime/graphql';
import {type Shipment} from '@/runtime/graphql/inputs.types';
import {apiPath, MakeRequest, type Optional} from '@/runtime/net';
import {actionsOf} from '../summary/requests';
import {
  type OrdersGetShipmentDetailsDocument,
  type TkrGetPharmaOtcDetailsDocument,
  type TkrPackOrdersV3Document,
  type TkrVellocValidationDocument,
} from './requests.types';

/** A line of the shipment that is being packed. */
export interface InvoiceItem extends Optional<{
  quantity: number;
  /** How many IMEI numbers the line needs. */
  serial_number_count: number;
  listing: ShippedProduct;
}> {
  order_item_id: string;
}

type InvoiceInfo = Optional<{
  orders_invoicing_info: {primary_item?: InvoiceItem}[];
  invoice_date_upper_limit: string;
  /** Why the shipment cannot be invoiced now. */
  dynamic_widgets: Optional<{errors: {message: string}[]}>;
}>;

export const fetchInvoice = (shipmentId: string) =>
  MakeRequest<InvoiceInfo>({path: apiPath`orders/shipments/${shipmentId}/invoice_info`});

/** Which lines are medicines sold without a prescription, and what must be declared of them. */
export const GET_OTC_DETAILS: TkrGetPharmaOtcDetailsDocument = gql`
  query tkr_getPharmaOtcDetails($shipmentIds: [String]) {
    response: tkr_getPharmaOtcDetails(shipmentIds: $shipmentIds) {
      otc_details {
        shipment_id
        otc_order_item_ids
        mandatory_fields
        otc
      }
    }
  }
`;

/** What the marketplace knows of the shipment's packages. */
export const GET_SHIPMENT_DETAILS: OrdersGetShipmentDetailsDocument = gql`
  query orders_getShipmentDetails($shipmentId: String) {
    response: orders_getShipmentDetails(shipmentId: $shipmentId) {
      enriched_data {
        view {
          sub_shipments {
            external_sub_shipment_id
            packages {
              label
              dimensions {
                length
                breadth
                height
                weight
              }
            }
          }
        }
      }
    }
  }
`;

/** Whether a package can be as large and as heavy as the seller says. Weights are in grams. */
export const CHECK_SIZE: TkrVellocValidationDocument = gql`
  query tkr_vellocValidation($shipments: [VellocValidationShipments]) {
    response: tkr_vellocValidation(shipments: $shipments) {
      shipments {
        external_shipment_id
        sub_shipments {
          external_sub_shipment_id
          error_level
          message
          anomaly_type
          suggested_dimensions {
            length
            breadth
            height
            weight
          }
          disable_pack
        }
        disable_pack
      }
    }
  }
`;

/** Packs a shipment, which makes its invoice and its label. Weights are in kilograms. */
const PACK_ORDERS: TkrPackOrdersV3Document = gql`
  mutation tkr_packOrdersV3($shipments: [Shipment], $vrnLiteEnabled: Boolean) {
    response: tkr_packOrdersV3(shipments: $shipments, vrnLiteEnabled: $vrnLiteEnabled) {
      statuses {
        shipment_id
        external_shipment_id
        status
        failure_reason
        error_code
      }
    }
  }
`;

/** Packs a shipment, which gives it its label. */
export const packOrder = (shipment: Shipment) =>
  mutate(
    PACK_ORDERS,
    {shipments: [shipment], vrnLiteEnabled: false},
    {
      changes: 'orders',
      refusal({response}) {
        const [outcome] = response?.statuses ?? [];
        return (
          outcome?.status !== 'success' && (outcome?.failure_reason || 'Something went wrong!')
        );
      },
      isDone: async () => (await actionsOf(shipment.id ?? '')).includes('print_label'),
    },
  );
