// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

import {type ClaimAttachment} from '@/runtime/graphql/inputs.types';

export type PaymentsTvgAppGetTvgConfigQueryVariables = object;

export type PaymentsTvgAppGetTvgConfigQuery = {
  getTvgConfig: {
    shippingLabelText: {default: string | null} | null;
    photoProofText: {default: string | null} | null;
  } | null;
};

export type PaymentsTvgAppGetProductTypesQueryVariables = object;

export type PaymentsTvgAppGetProductTypesQuery = {
  getProductTypes: {product_type: Array<string> | null} | null;
};

export type PaymentsTvgAppGetIssueTypesQueryVariables = {
  productType: string;
};

export type PaymentsTvgAppGetIssueTypesQuery = {
  getIssueTypes: {
    Main_Product: Array<string> | null;
    Combo_product: Array<string> | null;
    Packaging: Array<string> | null;
    Accessory: Array<string> | null;
    Freebie: Array<string> | null;
  } | null;
};

export type PaymentsTvgAppCreateClaimMutationVariables = {
  order_id: string;
  order_item_id: string;
  return_id: string;
  product_type?: string | null | undefined;
  issue_type?: string | null | undefined;
  shipment_expectation?: string | null | undefined;
  description?: string | null | undefined;
  attachments?: Array<ClaimAttachment | null | undefined> | null | undefined;
};

export type PaymentsTvgAppCreateClaimMutation = {createClaim: boolean | null};

export type PaymentsTvgAppGetTvgConfigDocument = TypedDocumentNode<
  PaymentsTvgAppGetTvgConfigQuery,
  PaymentsTvgAppGetTvgConfigQueryVariables
>;

export type PaymentsTvgAppGetProductTypesDocument = TypedDocumentNode<
  PaymentsTvgAppGetProductTypesQuery,
  PaymentsTvgAppGetProductTypesQueryVariables
>;

export type PaymentsTvgAppGetIssueTypesDocument = TypedDocumentNode<
  PaymentsTvgAppGetIssueTypesQuery,
  PaymentsTvgAppGetIssueTypesQueryVariables
>;

export type PaymentsTvgAppCreateClaimDocument = TypedDocumentNode<
  PaymentsTvgAppCreateClaimMutation,
  PaymentsTvgAppCreateClaimMutationVariables
>;
