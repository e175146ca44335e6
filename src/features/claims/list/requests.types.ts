// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';
import {type TvgClaimFilter, type TvgClaimPagination} from '@/runtime/graphql/inputs.types';

export type PaymentsTvgAppGetTvgClaimsDocument = TypedDocumentNode<
  {
    getTvgClaims: {
      has_more: boolean | null;
      claims: Array<{
        return_type: string | null;
        return_id: string | null;
        claim_type: string | null;
        warehouse_code: string | null;
        product_price: number | null;
        approved_amount: number | null;
        claim_id: string;
        sku: string | null;
        product_details: string | null;
        product_image: string | null;
        order_item_id: string | null;
        incident_id: string | null;
        status: string | null;
        order_id: string | null;
        created_at: string | null;
        updated_at: string | null;
      }> | null;
    } | null;
  },
  {filter?: TvgClaimFilter | null; pagination: TvgClaimPagination}
>;
