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
      getNavigationGrowthFromConfig: CardList
      getNavigationMoreFromConfig: CardList
    }
    type CardList {
      maxVisibleItems: Int
      items: [Card]
    }
    type Card {
      id: String
      label: String
      type: String
      properties: CardProperties
    }
    type CardProperties {
      features: CardFeatures
      listItems: [TileGroup]
    }
    type CardFeatures {
      hasLeftIcons: Boolean
      hasRightIcons: Boolean
      hasShowMore: Boolean
      hasItemSeparator: Boolean
      hasPropSeparator: Boolean
      showMoreThreshold: Int
      cardViewAll: Boolean
      bringContentFromApi: Boolean
    }
    type TileGroup {
      heading: String
      horizontalView: Boolean
      trackingData: TileTracking
      subtype: String
      scrollable: Boolean
      cardRedirectTo: String
      parentApi: String
      props: [Tile]
    }
    type Tile {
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
      dynamicProps: TileLook
      variables: JSON
      trackingData: TileTracking
    }
    type TileLook {
      content: Boolean
      noOfCategory: Int
      images: String
      color: String
      fontColor: String
      insightType: String
    }
    type TileTracking {
      name: String
      events: [String]
      additionalProperties: TileTrackingProperties
    }
    type TileTrackingProperties {
      Year: String
      type: String
      screenName: String
    }
  `,
};
