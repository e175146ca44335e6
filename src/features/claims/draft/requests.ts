import {gql, mutate, type VariablesOf} from '@/runtime/graphql';
import {findReturn} from '../check/requests';
import {
  type PaymentsTvgAppCreateClaimDocument,
  type PaymentsTvgAppGetIssueTypesDocument,
  type PaymentsTvgAppGetProductTypesDocument,
  type PaymentsTvgAppGetTvgConfigDocument,
} from './requests.types';

/** What the photos of a claim have to show. */
export const GET_TVG_CONFIG: PaymentsTvgAppGetTvgConfigDocument = gql`
  query Payments_TVG_App_getTVGConfig {
    getTvgConfig {
      photoProofImageLinks {
        ...ExampleLinks
      }
      shippingLabelImageLinks {
        ...ExampleLinks
      }
      shippingLabelText {
        default
      }
      photoProofText {
        default
      }
      photoGuideLineURL
      maxReturnApprovedDays
      maxReturnDeliveredDays
      showFairUsagePolicyCount
      termsAndConditionsTexts
      tvgNotEligibleLink
    }
  }
  fragment ExampleLinks on ClaimsLinks {
    default {
      type
      url
    }
  }
`;

export const GET_PRODUCT_TYPES: PaymentsTvgAppGetProductTypesDocument = gql`
  query Payments_TVG_App_getProductTypes {
    getProductTypes {
      product_type
    }
  }
`;

export const GET_ISSUE_TYPES: PaymentsTvgAppGetIssueTypesDocument = gql`
  query Payments_TVG_App_getIssueTypes($productType: String!) {
    getIssueTypes(productType: $productType) {
      Main_Product
      Combo_product
      Packaging
      Accessory
      Freebie
    }
  }
`;

/** True once the claim is filed. */
const CREATE_CLAIM: PaymentsTvgAppCreateClaimDocument = gql`
  mutation Payments_TVG_App_createClaim(
    $order_id: String!
    $order_item_id: String!
    $return_id: String!
    $product_type: String
    $issue_type: String
    $shipment_expectation: String
    $description: String
    $attachments: [ClaimAttachment]
  ) {
    createClaim(
      order_id: $order_id
      order_item_id: $order_item_id
      return_id: $return_id
      product_type: $product_type
      issue_type: $issue_type
      shipment_expectation: $shipment_expectation
      description: $description
      attachments: $attachments
    )
  }
`;

export type NewClaim = VariablesOf<typeof CREATE_CLAIM>;

export const createClaim = (claim: NewClaim) =>
  mutate(CREATE_CLAIM, claim, {
    changes: 'claims',
    refusal: reply => reply.createClaim !== true && 'Something went wrong',
    isDone: async () => !!(await findReturn(claim))?.claim_details,
  });
