import {gql} from '@/runtime/graphql';
import {
  type PromotionsGetPromotionsCountDocument,
  type PromotionsGetPromotionsTagsDocument,
} from './requests.types';

/** The themes under which offers are found. */
export const THEME_DATA_QUERY: PromotionsGetPromotionsTagsDocument = gql`
  query promotions_getPromotionsTags($context: String) {
    promotions_getPromotionsTags(context: $context) {
      promotionTags {
        tag_name
        priority
        count
      }
    }
  }
`;

export const YOUR_OFFERS_COUNT: PromotionsGetPromotionsCountDocument = gql`
  query promotions_getPromotionsCount($data: [PromotionsCountItemArgs]) {
    promotions_getPromotionsCount(data: $data) {
      promotionCounts {
        key
        count
      }
    }
  }
`;
