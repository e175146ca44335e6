import {pagedList} from '@/kits/pagedList';
import {gql} from '@/runtime/graphql';
import {OFFER} from '../shared/requests';
import {type PromotionsGetPromotionsListV2Document} from './requests.types';

const PROMTIONSLIST_QUERY: PromotionsGetPromotionsListV2Document = gql`
  query Promotions_getPromotionsListV2(
    $viewType: String
    $pageNo: Int
    $offset: Int
    $onlyRecommended: Boolean
    $excludePrebookOffers: Boolean
    $includeOfferTemplates: Boolean
    $tagName: String
    $uiEventFilters: [String]
    $categories: [String]
  ) {
    promotions_getPromotionsListV2(
      viewType: $viewType
      pageNo: $pageNo
      offset: $offset
      onlyRecommended: $onlyRecommended
      excludePrebookOffers: $excludePrebookOffers
      includeOfferTemplates: $includeOfferTemplates
      tagName: $tagName
      uiEventFilters: $uiEventFilters
      categories: $categories
    ) {
      hasMore
      list {
        ...Offer
      }
    }
  }
  ${OFFER}
`;

export const offers = pagedList(PROMTIONSLIST_QUERY, {
  field: 'promotions_getPromotionsListV2',
  rows: 'list',
  getItemId: ({offerId}) => offerId,
  pageSize: 10,
  // The server calls the size of a page its offset.
  getPageVariables: (pageNo, pageSize) => ({pageNo, offset: pageSize}),
  getHasMore: page => page.hasMore,
});
