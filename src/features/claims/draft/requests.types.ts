// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';
import {type ClaimAttachment} from '@/runtime/graphql/inputs.types';

export type PaymentsTvgAppGetTvgConfigDocument = TypedDocumentNode<
  {
    getTvgConfig: {
      photoProofImageLinks: ExampleLinks | null;
      shippingLabelImageLinks: ExampleLinks | null;
      shippingLabelText: {default: string | null} | null;
      photoProofText: {default: string | null} | null;
      photoGuideLineURL: string | null;
      maxReturnApprovedDays: number | null;
      maxReturnDeliveredDays: number | null;
      showFairUsagePolicyCount: number | null;
      termsAndConditionsTexts: string[] | null;
      tvgNotEligibleLink: string | null;
    } | null;
  },
  object
>;

export type ExampleLinks = {default: Array<{type: string | null; url: string | null}> | null};

export type PaymentsTvgAppGetProductTypesDocument = TypedDocumentNode<
  {getProductTypes: {product_type: string[] | null} | null},
  object
>;

export type PaymentsTvgAppGetIssueTypesDocument = TypedDocumentNode<
  {
    getIssueTypes: {
      Main_Product: string[] | null;
      Combo_product: string[] | null;
      Packaging: string[] | null;
      Accessory: string[] | null;
      Freebie: string[] | null;
    } | null;
  },
  {productType: string}
>;

export type PaymentsTvgAppCreateClaimDocument = TypedDocumentNode<
  {createClaim: boolean | null},
  {
    order_id: string;
    order_item_id: string;
    return_id: string;
    product_type?: string | null;
    issue_type?: string | null;
    shipment_expectation?: string | null;
    description?: string | null;
    attachments?: Array<ClaimAttachment | null> | null;
  }
>;
