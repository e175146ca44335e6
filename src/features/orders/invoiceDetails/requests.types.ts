// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

import {type VellocValidationShipments, type Shipment} from '@/runtime/graphql/inputs.types';

export type TkrGetPharmaOtcDetailsQueryVariables = {
  shipmentIds?: Array<string | null | undefined> | null | undefined;
};

export type TkrGetPharmaOtcDetailsQuery = {
  response: {
    otc_details: Array<{
      otc_order_item_ids: Array<string> | null;
      mandatory_fields: Array<string> | null;
    }> | null;
  } | null;
};

export type OrdersGetShipmentDetailsQueryVariables = {
  shipmentId?: string | null | undefined;
};

export type OrdersGetShipmentDetailsQuery = {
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
};

export type TkrVellocValidationQueryVariables = {
  shipments?: Array<VellocValidationShipments | null | undefined> | null | undefined;
};

export type TkrVellocValidationQuery = {
  response: {
    shipments: Array<{
      sub_shipments: Array<{error_level: string | null; message: string | null}> | null;
    }> | null;
  } | null;
};

export type TkrPackOrdersV3MutationVariables = {
  shipments?: Array<Shipment | null | undefined> | null | undefined;
  vrnLiteEnabled?: boolean | null | undefined;
};

export type TkrPackOrdersV3Mutation = {
  response: {statuses: Array<{status: string | null; failure_reason: string | null}> | null} | null;
};

export type TkrGetPharmaOtcDetailsDocument = TypedDocumentNode<
  TkrGetPharmaOtcDetailsQuery,
  TkrGetPharmaOtcDetailsQueryVariables
>;

export type OrdersGetShipmentDetailsDocument = TypedDocumentNode<
  OrdersGetShipmentDetailsQuery,
  OrdersGetShipmentDetailsQueryVariables
>;

export type TkrVellocValidationDocument = TypedDocumentNode<
  TkrVellocValidationQuery,
  TkrVellocValidationQueryVariables
>;

export type TkrPackOrdersV3Document = TypedDocumentNode<
  TkrPackOrdersV3Mutation,
  TkrPackOrdersV3MutationVariables
>;
