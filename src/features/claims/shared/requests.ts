import {gql} from '@/runtime/graphql';
import {
  type PaymentsTvgAppGetClaimCountsDocument,
  type PaymentsTvgAppGetOrderSearchDocument,
  type PaymentsTvgAppGetRiskPolicyDocument,
  type ReturnLine,
} from './requests.types';

/** What came back of an order, to be claimed for. */
export const RETURN_LINE = gql`
  fragment ReturnLine on ClaimsReturnLine {
    sku
    title
    order_item_id
    order_id
    quantity
    completed_date
    auto_payout
    seller_id
    old_claim
    return_id
    type
    total_price
    product_image
    claim_eligible
    claim_eligible_reason
    claim_details {
      claim_id
      claim_amount
      claim_status
      claim_status_reason
      incident_id
    }
  }
`;

/** An order item can come back in parts. */
export const keyOf = ({order_item_id, return_id}: ReturnLine) => `${order_item_id} ${return_id}`;

export const GET_CLAIM_COUNTS: PaymentsTvgAppGetClaimCountsDocument = gql`
  query Payments_TVG_App_getClaimCounts {
    getClaimCounts {
      seller_claims {
        total
        state_counts {
          state
          count
        }
      }
      auto_processed_claims {
        source
        count
      }
    }
  }
`;

/** Finds returns by any id of their order or their claim. */
export const TVG_GET_ORDER_SEARCH: PaymentsTvgAppGetOrderSearchDocument = gql`
  query Payments_TVG_App_getOrderSearch($query: String) {
    getOrderSearch(query: $query) {
      next_page
      has_more
      return_item_list {
        ...ReturnLine
        ...FoundLine
      }
    }
  }
  fragment FoundLine on ClaimsReturnLine {
    warehouse_code
    claim_type
    shipment_expectation
    status
  }
  ${RETURN_LINE}
`;

/** How the marketplace looks at the seller's claims. */
export const TVG_RISK_POLICY: PaymentsTvgAppGetRiskPolicyDocument = gql`
  query Payments_TVG_App_getRiskPolicy {
    payments_getRiskProfileData {
      ...RiskProfile
    }
  }
  fragment RiskProfile on ClaimsRiskProfile {
    risk_profile
    reason
    date
    mitigating_actions
  }
`;
