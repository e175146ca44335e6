import {gql} from '@/runtime/graphql';
import {OFFER} from '../shared/requests';
import {
  type PromotionsGetPromotionsDetailsV2Document,
  type PromotionsGetPromtionsTnCDocument,
} from './requests.types';

export const PROMOTIONDETAILS_QUERY: PromotionsGetPromotionsDetailsV2Document = gql`
  query Promotions_getPromotionsDetailsV2($offerPgId: String) {
    promotions_getPromotionsDetailsV2(offerPgId: $offerPgId) {
      ...OfferDetails
    }
  }
  fragment OfferDetails on PromotionsOffer {
    ...Offer
    listingCount
    forbiddenActions
    isReOptinEligible
    templateOfferId
    offerTitle
    channelConstraint {
      channel {
        channelType
        description
        includes {
          key
          values
        }
        excludes {
          key
          values
        }
      }
    }
    attachContext {
      productGroups {
        id
      }
    }
  }
  ${OFFER}
`;

/** The offer's terms of use, as HTML. */
export const PROMTIONTNC_QUERY: PromotionsGetPromtionsTnCDocument = gql`
  query Promotions_getPromtionsTnC($offerPgId: String) {
    promotions_getPromtionsTnC(offerPgId: $offerPgId) {
      id
      tnc
    }
  }
`;
