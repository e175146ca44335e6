import {addTypePolicies, gql, mutate, query} from '@/runtime/graphql';
import {dataOf} from '@/runtime/net';
import {
  type PromotionsGetPromotionsConfigDocument,
  type PromotionsGetPromotionsDetailsV2Document,
  type PromotionsOptOutPromotionsDocument,
} from './requests.types';

// Documents ask for other fields of the same offer: one answer must not push out the other's.
addTypePolicies({Query: {fields: {promotions_getPromotionsDetailsV2: {merge: true}}}});

/** What a card shows of an offer. Times are milliseconds since 1970. */
export const OFFER = gql`
  fragment Offer on PromotionsOffer {
    offerId
    sellerOfferTitle
    offerDescription
    discountType
    offerStatus
    participationStatus
    participationReason
    pauseStartTime
    pauseEndTime
    startDate
    endDate
    burnShare
    offerClassification
    managedListing {
      type
      fileStatus {
        validateStatus
        updateStatus
      }
    }
    valueToBuyer {
      ...ValueToBuyer
    }
    promotionLabel
    optedOutTime
    entityType
    isLongTermOffer
    isFixed
    relativeStartTime
    relativeEndTime
  }
  fragment ValueToBuyer on PromotionsValue {
    hurdleOn
    tiers {
      ...Tier
    }
  }
  fragment Tier on PromotionsTier {
    hurdle {
      displayName
      hurdleType
      max
      min
      absoluteValue
    }
    giveAway {
      giveAwayDataType
      percentage
      discountAmount
      finalPrice
      amount
      numberOfUnits
      finalCashPrice
    }
  }
`;

/** Pictures and texts of the labels that offers carry. */
export const PROMOTION_CONFIG: PromotionsGetPromotionsConfigDocument = gql`
  query Promotions_getPromotionsConfig($bucket: String) {
    promotions_getPromotionsConfig(bucket: $bucket) {
      promotionLabelConfig {
        promotionLabel
        cardImageUrl
        imageAlt
        detailsImageUrl
        primaryText
        secondaryText
        tertiaryText
      }
    }
  }
`;

/** Its reply is true once the seller's listings have left the offer. */
const OPTOUT_MUTATION: PromotionsOptOutPromotionsDocument = gql`
  mutation Promotions_optOutPromotions($offerPgId: String) {
    promotions_optOutPromotions(offerPgId: $offerPgId)
  }
`;

/** What leaving an offer means for the seller, asked anew: the list may be an hour old. */
export const PROMOTIONDETAILSLISTINGS_QUERY: PromotionsGetPromotionsDetailsV2Document = gql`
  query Promotions_getPromotionsDetailsV2($offerPgId: String) {
    promotions_getPromotionsDetailsV2(offerPgId: $offerPgId) {
      listingCount
      offerId
      forbiddenActions
      participationStatus
      entityType
      managedListing {
        type
        fileStatus {
          validateStatus
          updateStatus
        }
      }
      isReOptinEligible
      templateOfferId
      optedOutTime
    }
  }
`;

export const leaveOffer = (offerPgId: string) =>
  mutate(
    OPTOUT_MUTATION,
    {offerPgId},
    {
      changes: 'offers',
      refusal: reply => reply.promotions_optOutPromotions !== true && 'Failed to Opt-Out',
      async isDone() {
        const {promotions_getPromotionsDetailsV2: offer} = dataOf(
          await query(PROMOTIONDETAILSLISTINGS_QUERY, {offerPgId}),
        );
        return offer?.participationStatus === 'OPTED_OUT';
      },
    },
  );
