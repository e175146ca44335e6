// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type ReturnLine = {
  sku: string | null;
  title: string | null;
  order_item_id: string;
  order_id: string | null;
  quantity: number | null;
  completed_date: string | null;
  auto_payout: boolean | null;
  seller_id: string | null;
  old_claim: boolean | null;
  return_id: string | null;
  type: string | null;
  total_price: number | null;
  product_image: string | null;
  claim_eligible: boolean | null;
  claim_eligible_reason: string | null;
  claim_details: {
    claim_id: string | null;
    claim_amount: number | null;
    claim_status: string | null;
    claim_status_reason: string | null;
    incident_id: string | null;
  } | null;
};

export type PaymentsTvgAppGetClaimCountsDocument = TypedDocumentNode<
  {
    getClaimCounts: {
      seller_claims: {
        total: number | null;
        state_counts: Array<{state: string; count: number | null}> | null;
      } | null;
      auto_processed_claims: Array<{source: string; count: number | null}> | null;
    } | null;
  },
  object
>;

export type PaymentsTvgAppGetOrderSearchDocument = TypedDocumentNode<
  {
    getOrderSearch: {
      next_page: string | null;
      has_more: boolean | null;
      return_item_list: Array<ReturnLine & FoundLine> | null;
    } | null;
  },
  {query?: string | null}
>;

export type FoundLine = {
  warehouse_code: string | null;
  claim_type: string | null;
  shipment_expectation: string | null;
  status: string | null;
};

export type PaymentsTvgAppGetRiskPolicyDocument = TypedDocumentNode<
  {payments_getRiskProfileData: RiskProfile | null},
  object
>;

export type RiskProfile = {
  risk_profile: string | null;
  reason: string | null;
  date: string | null;
  mitigating_actions: unknown;
};
