// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type PromotionsGetPromotionsTagsDocument = TypedDocumentNode<
  {promotions_getPromotionsTags: {promotionTags: OfferTheme[] | null} | null},
  {context?: string | null}
>;

export type OfferTheme = {tag_name: string; priority: number | null};

export type GetPromotionsConfigDocument = TypedDocumentNode<
  {
    promotions_getPromotionsConfigV2: {
      promotionConfig: {
        offerWidgetConfig: {events: Sale[] | null; cohortOffers: unknown} | null;
      } | null;
    } | null;
  },
  {bucket?: string | null}
>;

export type Sale = {
  img: string | null;
  ctaAction: string | null;
  ctaLabel: string | null;
  saleStartTime: number | null;
  saleEndTime: number | null;
};

export type PromotionsGetPromotionsCohortsDocument = TypedDocumentNode<
  {promotions_getPromotionsCohorts: {promotionCohorts: string[] | null} | null},
  object
>;
