import {gql} from '@/runtime/graphql';
import {
  type GetPromotionsConfigDocument,
  type PromotionsGetPromotionsCohortsDocument,
  type PromotionsGetPromotionsTagsDocument,
} from './requests.types';

/** The themes of offers. */
export const THEME_DATA_QUERY: PromotionsGetPromotionsTagsDocument = gql`
  query promotions_getPromotionsTags($context: String) {
    promotions_getPromotionsTags(context: $context) {
      promotionTags {
        ...OfferTheme
      }
    }
  }
  fragment OfferTheme on PromotionsTag {
    tag_name
    priority
  }
`;

/** Times are seconds since 1970. `cohortOffers` has a list of offers for each group of sellers. */
export const GET_PROMOTIONS_CONFIG_QUERY: GetPromotionsConfigDocument = gql`
  query GetPromotionsConfig($bucket: String) {
    promotions_getPromotionsConfigV2(bucket: $bucket) {
      promotionConfig {
        offerWidgetConfig {
          events {
            ...Sale
          }
          cohortOffers
        }
      }
    }
  }
  fragment Sale on PromotionsSale {
    img
    ctaAction
    ctaLabel
    saleStartTime
    saleEndTime
  }
`;

/** The groups that the seller is in. */
export const GET_PROMOTION_COHOT_QUERY: PromotionsGetPromotionsCohortsDocument = gql`
  query Promotions_getPromotionsCohorts {
    promotions_getPromotionsCohorts {
      promotionCohorts
    }
  }
`;
