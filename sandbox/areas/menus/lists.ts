import {type Area} from '../../area';
import {growthMenu} from './growthMenu';
import {moreMenu} from './moreMenu';

export const lists: Area = {
  rootFields: {
    getNavigationGrowthFromConfig: () => growthMenu,
    getNavigationMoreFromConfig: () => moreMenu,
  },
  schema: /* GraphQL */ `
    extend type Query {
      getNavigationGrowthFromConfig: MenuCards
      getNavigationMoreFromConfig: MenuCards
    }
    type MenuCards {
      maxVisibleItems: Int
      items: [MenuCard!]
    }
    enum MenuCardType {
      EMPTY
      TILE
      TILEWITHPROPS
      HTILE
      DYNAMICTILE
    }
    enum MenuTileShape {
      row
      column
    }
    type MenuCard {
      id: String!
      label: String
      type: MenuCardType!
      properties: MenuCardProperties
    }
    type MenuCardProperties {
      features: MenuCardFeatures
      listItems: [MenuTileGroup!]
    }
    type MenuCardFeatures {
      hasLeftIcons: Boolean
      hasRightIcons: Boolean
      hasShowMore: Boolean
      hasItemSeparator: Boolean
      hasPropSeparator: Boolean
      showMoreThreshold: Int
      cardViewAll: Boolean
      bringContentFromApi: Boolean
    }
    type MenuTileGroup {
      heading: String
      horizontalView: Boolean
      trackingData: MenuTracking
      subtype: MenuTileShape!
      scrollable: Boolean
      cardRedirectTo: String
      parentApi: String
      props: [MenuTile!]!
    }
    type MenuTile {
      id: String
      apiId: String
      content: String
      leftIcon: String
      rightIcon: String
      navigationPath: String
      renderType: String
      statistic: String
      topHeading: String
      bottomHeading: String
      dynamicProps: MenuTileLook
      variables: StringMap
      trackingData: MenuTracking
    }
    type MenuTileLook {
      content: Boolean
      noOfCategory: Int
      images: String
      color: String
      fontColor: String
      insightType: String
    }
    type MenuTracking {
      name: String
      events: [String!]
      additionalProperties: MenuTrackingProperties
    }
    type MenuTrackingProperties {
      Year: String
      type: String
      screenName: String
    }
  `,
};
