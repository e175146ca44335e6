// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type Offer = {
  offerId: string;
  sellerOfferTitle: string | null;
  discountType: string | null;
  offerStatus: string | null;
  participationStatus: string | null;
  startDate: number | null;
  endDate: number | null;
  promotionLabel: string | null;
  optedOutTime: number | null;
  managedListing: {
    fileStatus: {validateStatus: string | null; updateStatus: string | null} | null;
  } | null;
  valueToBuyer: ValueToBuyer | null;
};

export type ValueToBuyer = {hurdleOn: string | null; tiers: Array<Tier> | null};

export type Tier = {
  hurdle: {
    hurdleType: string | null;
    max: number | null;
    min: number | null;
    absoluteValue: number | null;
  } | null;
  giveAway: {
    giveAwayDataType: string | null;
    percentage: number | null;
    discountAmount: number | null;
    finalPrice: number | null;
    amount: number | null;
    numberOfUnits: number | null;
    finalCashPrice: number | null;
  } | null;
};

export type PromotionsGetPromotionsConfigQueryVariables = {
  bucket?: string | null | undefined;
};

export type PromotionsGetPromotionsConfigQuery = {
  promotions_getPromotionsConfig: {
    promotionLabelConfig: Array<{
      promotionLabel: string;
      detailsImageUrl: string | null;
      primaryText: string | null;
      secondaryText: string | null;
      tertiaryText: string | null;
    }> | null;
  } | null;
};

export type PromotionsOptOutPromotionsMutationVariables = {
  offerPgId?: string | null | undefined;
};

export type PromotionsOptOutPromotionsMutation = {promotions_optOutPromotions: boolean | null};

export type GetParticipationQueryVariables = {
  offerPgId?: string | null | undefined;
};

export type GetParticipationQuery = {
  promotions_getPromotionsDetailsV2: {offerId: string; participationStatus: string | null} | null;
};

export type PromotionsGetPromotionsConfigDocument = TypedDocumentNode<
  PromotionsGetPromotionsConfigQuery,
  PromotionsGetPromotionsConfigQueryVariables
>;

export type PromotionsOptOutPromotionsDocument = TypedDocumentNode<
  PromotionsOptOutPromotionsMutation,
  PromotionsOptOutPromotionsMutationVariables
>;

export type GetParticipationDocument = TypedDocumentNode<
  GetParticipationQuery,
  GetParticipationQueryVariables
>;
