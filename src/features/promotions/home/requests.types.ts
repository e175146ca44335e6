// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';
import {type PromotionsCountItemArgs} from '@/runtime/graphql/inputs.types';

export type PromotionsGetPromotionsTagsDocument = TypedDocumentNode<
  {
    promotions_getPromotionsTags: {
      promotionTags: Array<{
        tag_name: string;
        priority: number | null;
        count: number | null;
      }> | null;
    } | null;
  },
  {context?: string | null}
>;

export type PromotionsGetPromotionsCountDocument = TypedDocumentNode<
  {
    promotions_getPromotionsCount: {
      promotionCounts: Array<{key: string; count: number | null}> | null;
    } | null;
  },
  {data?: Array<PromotionsCountItemArgs | null> | null}
>;
