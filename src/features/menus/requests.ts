import {gql} from '@/runtime/graphql';
import {type GetNavigationGrowthDocument, type GetNavigationMoreDocument} from './requests.types';

export type MenuQuery = GetNavigationGrowthDocument | GetNavigationMoreDocument;

// With a `rowId` each card stays with its own menu, whatever ids the other one uses.
const MENU = gql`
  fragment Menu on MenuCards {
    maxVisibleItems
    items {
      rowId: id
      id
      label
      type
      properties {
        features {
          hasLeftIcons
          hasRightIcons
          hasShowMore
          hasItemSeparator
          hasPropSeparator
          showMoreThreshold
          cardViewAll
          bringContentFromApi
        }
        listItems {
          heading
          horizontalView
          subtype
          scrollable
          cardRedirectTo
          parentApi
          trackingData {
            ...Tracking
          }
          props {
            rowId: id
            apiId
            content
            leftIcon
            rightIcon
            navigationPath
            renderType
            statistic
            topHeading
            bottomHeading
            dynamicProps {
              content
              noOfCategory
              images
              color
              fontColor
              insightType
            }
            variables
            trackingData {
              ...Tracking
            }
          }
        }
      }
    }
  }
  fragment Tracking on MenuTracking {
    name
    events
    additionalProperties {
      Year
      type
      screenName
    }
  }
`;

export const GET_GROWTH_LIST_FROM_CONFIG: GetNavigationGrowthDocument = gql`
  query getNavigationGrowth {
    menu: getNavigationGrowthFromConfig {
      ...Menu
    }
  }
  ${MENU}
`;

export const GET_MORE_LIST_FROM_CONFIG: GetNavigationMoreDocument = gql`
  query getNavigationMore {
    menu: getNavigationMoreFromConfig {
      ...Menu
    }
  }
  ${MENU}
`;
