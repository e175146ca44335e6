// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';
import {type TvgClaimFilter, type TvgClaimPagination} from '@/runtime/graphql/inputs.types';

export type PaymentsTvgAppGetTvgClaimsDocument = TypedDocumentNode<
  {
    getTvgClaims: {
      has_more: boolean | null;
      claims: Array<{
        claim_id: string;
        status: string | null;
        claim_type: string | null;
        approved_amount: number | null;
        order_id: string | null;
        order_item_id: string | null;
        warehouse_code: string | null;
        sku: string | null;
        product_image: string | null;
        created_at: string | null;
        updated_at: string | null;
      }> | null;
    } | null;
  },
  {filter?: TvgClaimFilter | null; pagination: TvgClaimPagination}
>;
