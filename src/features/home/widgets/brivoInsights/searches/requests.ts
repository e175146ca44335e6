import {gql} from '@/runtime/graphql';
import {
  type SelectionGetRecommendedSearchVerticalsDocument,
  type SelectionGetSearchResultsTableDataV2Document,
} from './requests.types';

export const GET_SEARCH_VERTICALS: SelectionGetRecommendedSearchVerticalsDocument = gql`
  query Selection_getRecommendedSearchVerticals {
    selection_getRecommendedSearchVerticals {
      verticals
    }
  }
`;

/** What buyers type to find products of two verticals. */
export const GET_SEARCHES: SelectionGetSearchResultsTableDataV2Document = gql`
  query Selection_getSearchResultsTableDataV2(
    $pageSize: Float
    $pageNo: Float
    $filterBy1: String
    $filterBy2: String
    $filter_on: String
  ) {
    vertical1: getSearchResultsTableDataV2(
      page_size: $pageSize
      page_no: $pageNo
      filter_by: $filterBy1
      filter_on: $filter_on
    ) {
      ...Searches
    }
    vertical2: getSearchResultsTableDataV2(
      page_size: $pageSize
      page_no: $pageNo
      filter_by: $filterBy2
      filter_on: $filter_on
    ) {
      ...Searches
    }
  }
  fragment Searches on HomeSearches {
    globalData {
      query
    }
  }
`;
