import {INSIGHT_GROUPS, VALUE_TAG} from '@/kits/insightSearch';
import {gql} from '@/runtime/graphql';
import {type FetchValueTagsInfoDocument} from './requests.types';

/** The badges that good prices win, and how many recommendations lead to each. */
export const VALUE_TAGS_INFO_QUERY: FetchValueTagsInfoDocument = gql`
  query FetchValueTagsInfo($viewId: String, $valueTagsFilters: InsightSearchInput) {
    tagsInfo: metrics_fetchPriceRecoConfig {
      valueTagsMeta {
        valueTagsDisplayInfo {
          ...ValueTagDisplayInfo
        }
      }
    }
    tagsRecoCounts: metrics_insightSearch(viewId: $viewId, searchFilters: $valueTagsFilters) {
      ...InsightGroups
    }
  }
  fragment ValueTagDisplayInfo on InsightValueTag {
    ...ValueTag
    ovAppImageUrl
    goodnessTexts {
      icon
      text
    }
    howToGetInfo
  }
  ${INSIGHT_GROUPS}
  ${VALUE_TAG}
`;
