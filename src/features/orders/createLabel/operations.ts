import {gql, type TypedDocumentNode} from '@apollo/client';

export interface Size {
  /** Lengths are in centimetres. */
  length: number;
  breadth: number;
  height: number;
  weight: number;
}

interface OtcReply {
  response: {
    otc_details: {otc_order_item_ids: string[] | null; mandatory_fields: string[] | null}[] | null;
  } | null;
}

/** Which lines are medicines sold without a prescription, and what must be declared of them. */
export const GET_OTC_DETAILS: TypedDocumentNode<OtcReply, {shipmentIds: string[]}> = gql`
  query tkr_getPharmaOtcDetails($shipmentIds: [String]) {
    response: tkr_getPharmaOtcDetails(shipmentIds: $shipmentIds) {
      otc_details {
        otc_order_item_ids
        mandatory_fields
      }
    }
  }
`;

interface ShipmentDetailsReply {
  response: {
    enriched_data:
      | {
          view: {
            sub_shipments:
              | {
                  external_sub_shipment_id: string | null;
                  packages: {label: string | null; dimensions: Partial<Size> | null}[] | null;
                }[]
              | null;
          } | null;
        }[]
      | null;
  } | null;
}

/** What the marketplace knows of the shipment's packages. */
export const GET_SHIPMENT_DETAILS: TypedDocumentNode<ShipmentDetailsReply, {shipmentId: string}> =
  gql`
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

interface CheckedShipment {
  external_shipment_id: string;
  /** Weights are in grams. */
  sub_shipments: {external_sub_shipment_id: string; dimensions: Size}[];
}

interface CheckReply {
  response: {
    shipments:
      {sub_shipments: {error_level: string | null; message: string | null}[] | null}[] | null;
  } | null;
}

/** Whether a package can be as large and as heavy as the seller says. */
export const CHECK_SIZE: TypedDocumentNode<CheckReply, {shipments: CheckedShipment[]}> = gql`
  query tkr_vellocValidation($shipments: [VellocValidationShipments]) {
    response: tkr_vellocValidation(shipments: $shipments) {
      shipments {
        sub_shipments {
          error_level
          message
        }
      }
    }
  }
`;

export interface PackedShipment {
  id: string;
  /** Weights are in kilograms. */
  dimensions: (Size & {external_sub_shipment_id: string})[];
  ignore_warning: boolean;
  invoice: {items: {quantity?: number; order_item_id: string}[]};
  otc_compliance_items: {
    order_item_id: string;
    otc_compliance_values: {
      batch_number: string;
      manufacturer_name: string;
      /** YYYY-MM-DD */
      expiry_date: string | null;
      quantity: number;
    };
  }[];
  serialized_items: {order_item_id: string; serial_numbers: string[]}[];
}

interface PackReply {
  response: {statuses: {status: string | null; failure_reason: string | null}[] | null} | null;
}

/** Packs a shipment, which makes its invoice and its label. */
export const PACK_ORDERS: TypedDocumentNode<
  PackReply,
  {shipments: PackedShipment[]; vrnLiteEnabled: boolean}
> = gql`
  mutation tkr_packOrdersV3($shipments: [Shipment], $vrnLiteEnabled: Boolean) {
    response: tkr_packOrdersV3(shipments: $shipments, vrnLiteEnabled: $vrnLiteEnabled) {
      statuses {
        status
        failure_reason
      }
    }
  }
`;
