// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

import {type PromotionsCountItemArgs} from '@/runtime/graphql/inputs.types';

export type PromotionsGetPromotionsTagsQueryVariables = {
  context?: string | null | undefined;
};

export type PromotionsGetPromotionsTagsQuery = {
  promotions_getPromotionsTags: {
    promotionTags: Array<{tag_name: string; priority: number | null; count: number | null}> | null;
  } | null;
};

export type PromotionsGetPromotionsCountQueryVariables = {
  data?: Array<PromotionsCountItemArgs | null | undefined> | null | undefined;
};

export type PromotionsGetPromotionsCountQuery = {
  promotions_getPromotionsCount: {
    promotionCounts: Array<{key: string; count: number | null}> | null;
  } | null;
};

export type PromotionsGetPromotionsTagsDocument = TypedDocumentNode<
  PromotionsGetPromotionsTagsQuery,
  PromotionsGetPromotionsTagsQueryVariables
>;

export type PromotionsGetPromotionsCountDocument = TypedDocumentNode<
  PromotionsGetPromotionsCountQuery,
  PromotionsGetPromotionsCountQueryVariables
>;
