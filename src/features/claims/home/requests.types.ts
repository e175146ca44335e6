// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type PaymentsTvgAppGetClaimCountsQueryVariables = object;

export type PaymentsTvgAppGetClaimCountsQuery = {
  getClaimCounts: {
    seller_claims: {
      total: number | null;
      state_counts: Array<{state: string; count: number | null}> | null;
    } | null;
    auto_processed_claims: Array<{source: string; count: number | null}> | null;
  } | null;
};

export type PaymentsTvgAppGetClaimCountsDocument = TypedDocumentNode<
  PaymentsTvgAppGetClaimCountsQuery,
  PaymentsTvgAppGetClaimCountsQueryVariables
>;
