// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type PromotionsGetPromotionsTagsQueryVariables = {
  context?: string | null | undefined;
};

export type PromotionsGetPromotionsTagsQuery = {
  promotions_getPromotionsTags: {promotionTags: Array<OfferTheme> | null} | null;
};

export type OfferTheme = {tag_name: string; priority: number | null};

export type GetPromotionsConfigQueryVariables = {
  bucket?: string | null | undefined;
};

export type GetPromotionsConfigQuery = {
  promotions_getPromotionsConfigV2: {
    promotionConfig: {
      offerWidgetConfig: {cohortOffers: unknown; events: Array<Sale> | null} | null;
    } | null;
  } | null;
};

export type Sale = {
  img: string | null;
  ctaAction: string | null;
  ctaLabel: string | null;
  saleStartTime: number | null;
  saleEndTime: number | null;
};

export type PromotionsGetPromotionsCohortsQueryVariables = object;

export type PromotionsGetPromotionsCohortsQuery = {
  promotions_getPromotionsCohorts: {promotionCohorts: Array<string> | null} | null;
};

export type PromotionsGetPromotionsTagsDocument = TypedDocumentNode<
  PromotionsGetPromotionsTagsQuery,
  PromotionsGetPromotionsTagsQueryVariables
>;

export type GetPromotionsConfigDocument = TypedDocumentNode<
  GetPromotionsConfigQuery,
  GetPromotionsConfigQueryVariables
>;

export type PromotionsGetPromotionsCohortsDocument = TypedDocumentNode<
  PromotionsGetPromotionsCohortsQuery,
  PromotionsGetPromotionsCohortsQueryVariables
>;
