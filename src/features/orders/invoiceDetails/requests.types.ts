// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';
import {type Shipment, type VellocValidationShipments} from '@/runtime/graphql/inputs.types';

export type TkrGetPharmaOtcDetailsDocument = TypedDocumentNode<
  {
    response: {
      otc_details: Array<{
        otc_order_item_ids: string[] | null;
        mandatory_fields: string[] | null;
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
        sub_shipments: Array<{error_level: string | null; message: string | null}> | null;
      }> | null;
    } | null;
  },
  {shipments?: Array<VellocValidationShipments | null> | null}
>;

export type TkrPackOrdersV3Document = TypedDocumentNode<
  {
    response: {
      statuses: Array<{status: string | null; failure_reason: string | null}> | null;
    } | null;
  },
  {shipments?: Array<Shipment | null> | null; vrnLiteEnabled?: boolean | null}
>;
