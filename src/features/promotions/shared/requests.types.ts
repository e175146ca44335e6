// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type Offer = {
  offerId: string;
  sellerOfferTitle: string | null;
  offerDescription: string | null;
  discountType: string | null;
  offerStatus: string | null;
  participationStatus: string | null;
  participationReason: string | null;
  pauseStartTime: number | null;
  pauseEndTime: number | null;
  startDate: number | null;
  endDate: number | null;
  burnShare: number | null;
  offerClassification: string | null;
  managedListing: {
    type: string | null;
    fileStatus: {validateStatus: string | null; updateStatus: string | null} | null;
  } | null;
  valueToBuyer: ValueToBuyer | null;
  promotionLabel: string | null;
  optedOutTime: number | null;
  entityType: string | null;
  isLongTermOffer: boolean | null;
  isFixed: boolean | null;
  relativeStartTime: number | null;
  relativeEndTime: number | null;
};

export type ValueToBuyer = {hurdleOn: string | null; tiers: Tier[] | null};

export type Tier = {
  hurdle: {
    displayName: string | null;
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

export type PromotionsGetPromotionsConfigDocument = TypedDocumentNode<
  {
    promotions_getPromotionsConfig: {
      promotionLabelConfig: Array<{
        promotionLabel: string;
        cardImageUrl: string | null;
        imageAlt: string | null;
        detailsImageUrl: string | null;
        primaryText: string | null;
        secondaryText: string | null;
        tertiaryText: string | null;
      }> | null;
    } | null;
  },
  {bucket?: string | null}
>;

export type PromotionsOptOutPromotionsDocument = TypedDocumentNode<
  {promotions_optOutPromotions: boolean | null},
  {offerPgId?: string | null}
>;

export type PromotionsGetPromotionsDetailsV2Document = TypedDocumentNode<
  {
    promotions_getPromotionsDetailsV2: {
      listingCount: number | null;
      offerId: string;
      forbiddenActions: string[] | null;
      participationStatus: string | null;
      entityType: string | null;
      managedListing: {
        type: string | null;
        fileStatus: {validateStatus: string | null; updateStatus: string | null} | null;
      } | null;
      isReOptinEligible: boolean | null;
      templateOfferId: string | null;
      optedOutTime: number | null;
    } | null;
  },
  {offerPgId?: string | null}
>;
