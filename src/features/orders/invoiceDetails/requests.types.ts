// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';
import {type Shipment, type VellocValidationShipments} from '@/runtime/graphql/inputs.types';

export type TkrGetPharmaOtcDetailsDocument = TypedDocumentNode<
  {
    response: {
      otc_details: Array<{
        shipment_id: string | null;
        otc_order_item_ids: string[] | null;
        mandatory_fields: string[] | null;
        otc: boolean | null;
      }> | null;
    } | null;
  },
  {shipmentIds?: Array<string | null> | null}
>;

export type OrdersGetShipmentDetailsDocument = TypedDocumentNode<
  {
    response: {
      enriched_data: Array<{
        view: {
          sub_shipments: Array<{
            external_sub_shipment_id: string | null;
            packages: Array<{
              label: string | null;
              dimensions: {
                length: number | null;
                breadth: number | null;
                height: number | null;
                weight: number | null;
              } | null;
            }> | null;
          }> | null;
        } | null;
      }> | null;
    } | null;
  },
  {shipmentId?: string | null}
>;

export type TkrVellocValidationDocument = TypedDocumentNode<
  {
    response: {
      shipments: Array<{
        external_shipment_id: string | null;
        sub_shipments: Array<{
          external_sub_shipment_id: string | null;
          error_level: string | null;
          message: string | null;
          anomaly_type: string | null;
          suggested_dimensions: {
            length: number | null;
            breadth: number | null;
            height: number | null;
            weight: number | null;
          } | null;
          disable_pack: boolean | null;
        }> | null;
        disable_pack: boolean | null;
      }> | null;
    } | null;
  },
  {shipments?: Array<VellocValidationShipments | null> | null}
>;

export type TkrPackOrdersV3Document = TypedDocumentNode<
  {
    response: {
      statuses: Array<{
        shipment_id: string | null;
        external_shipment_id: string | null;
        status: string | null;
        failure_reason: string | null;
        error_code: string | null;
      }> | null;
    } | null;
  },
  {shipments?: Array<Shipment | null> | null; vrnLiteEnabled?: boolean | null}
>;
