import {type Area} from '../../area';
import {menuOf} from './cards';

const entry = (content: string, leftIcon: string, path: string) => ({
  content,
  leftIcon,
  rightIcon: 'chevronRight',
  path,
});

const icons = {hasLeftIcons: true, hasRightIcons: true, hasPropSeparator: true};

const more = menuOf('more', [
  {
    type: 'HTILE',
    groups: [
      {
        subtype: 'row',
        scrollable: true,
        tiles: [
          {content: 'Challenges', path: 'gamification'},
          {content: 'Rewards', path: 'rewards'},
          {content: 'Notifications', path: 'notification'},
        ],
      },
    ],
  },
  {
    label: 'Settlements',
    type: 'TILE',
    features: icons,
    groups: [
      {
        subtype: 'row',
        scrollable: true,
        tiles: [
          entry('View All Settlements', 'currencyRupee', 'payments'),
          entry('Service Transactions', 'orderApprove', 'serviceTransactions'),
        ],
      },
    ],
  },
  {
    label: 'Support',
    type: 'TILE',
    features: icons,
    groups: [
      {
        subtype: 'row',
        scrollable: true,
        tiles: [
          entry('Help and My Tickets', 'help', 'support'),
          entry('TVG Claims', 'shield', 'tvg'),
        ],
      },
    ],
  },
  {
    label: 'Orvanta Services',
    type: 'TILE',
    features: {...icons, hasShowMore: true, showMoreThreshold: 2},
    groups: [
      {
        subtype: 'row',
        scrollable: true,
        tiles: [
          entry('Orvanta Growth Plan', 'rocketLaunch', 'growthPlans'),
          entry('Partner Services', 'handshake', 'sellerPalvaro'),
          entry('Advertise Your Products', 'volumeUp', 'advertising'),
          entry('Offers', 'shoppingMode', 'promotions'),
        ],
      },
    ],
  },
  {
    label: 'Account and Feedback',
    type: 'TILE',
    features: icons,
    groups: [
      {
        subtype: 'row',
        scrollable: true,
        tiles: [
          entry('My Profile', 'profile', 'profile'),
          entry('All Buyer Questions', 'list', 'buyerQns'),
          entry('Give Feedback to Orvanta', 'feedback', 'feedback'),
          {content: 'Logout', leftIcon: 'logout', path: 'logout'},
        ],
      },
    ],
  },
]);

const products = (insightType: string) => ({
  noOfCategory: 3,
  images: 'rectangle',
  color: '#F2F2F2',
  fontColor: '#4F4F4F',
  insightType,
});

const priceTag = (number: number, color: string, fontColor: string) => ({
  content: `{$tag${number}}`,
  path: 'priceRecommendations',
  variables: {[`{$tag${number}}`]: ''},
  dynamicProps: {color, fontColor},
});

const growth = menuOf('growthApp', [
  {
    type: 'TILEWITHPROPS',
    features: {hasLeftIcons: true, hasRightIcons: true, cardViewAll: true},
    groups: [
      {
        heading: 'Advertisements',
        subtype: 'column',
        horizontalView: true,
        cardRedirectTo: 'advertising',
        tiles: [
          {
            apiId: 'advertisement',
            path: 'advertising',
            statistic: '₹{$walletBalance}',
            bottomHeading: 'Wallet Balance',
            rightIcon: 'wallet',
            variables: {'{$walletBalance}': 'NA'},
          },
        ],
      },
      {
        heading: 'Other Growth Options',
        subtype: 'row',
        horizontalView: false,
        tiles: [
          entry('Offers', 'shoppingMode', 'promotions'),
          entry('Growth Plans', 'rocketLaunch', 'growthPlans'),
        ],
      },
    ],
  },
  {
    type: 'TILE',
    features: {hasRightIcons: true, cardViewAll: true},
    groups: [
      {
        heading: 'BRIVO | Business',
        subtype: 'column',
        horizontalView: true,
        cardRedirectTo: 'brivoInsights',
        tiles: [
          {
            apiId: 'brivoInsightsSales',
            path: 'brivoInsightsBusinessHealth',
            topHeading: 'Sales this week',
            statistic: '₹{$currentSales}',
            bottomHeading: 'Previous week: ₹{$prevSales}',
            rightIcon: '{$varIconSales}',
            variables: {'{$varIconSales}': 'none', '{$prevSales}': 'NA', '{$currentSales}': 'NA'},
          },
          {
            apiId: 'brivoInsightsImpressions',
            path: 'brivoInsightsBusinessHealth',
            topHeading: 'Impressions this week',
            statistic: '{$currentImpression}',
            bottomHeading: 'Previous week: {$prevImpressions}',
            rightIcon: '{$varIconImpression}',
            variables: {
              '{$varIconImpression}': 'none',
              '{$prevImpressions}': 'NA',
              '{$currentImpression}': 'NA',
            },
          },
        ],
      },
    ],
  },
  {
    type: 'DYNAMICTILE',
    features: {hasRightIcons: true, hasItemSeparator: true, cardViewAll: true},
    groups: [
      {
        heading: 'Selection Insights',
        subtype: 'row',
        horizontalView: true,
        cardRedirectTo: 'attributeInsights',
        parentApi: 'selectionInsights',
        tiles: [
          {
            content: 'Best Sellers in: {$topSellers}',
            rightIcon: 'chevronRight',
            path: 'attributeInsightsBestSellers',
            variables: {'{$topSeller1}': '', '{$topSeller2}': '', '{$topSeller3}': ''},
            dynamicProps: products('best_seller_recommendation'),
          },
          {
            content: 'Sold out: {$soldOuts}',
            rightIcon: 'chevronRight',
            path: 'attributeInsightsSoldOut',
            variables: {'{$soldOut1}': '', '{$soldOut2}': '', '{$soldOut3}': ''},
            dynamicProps: products('out_of_stock_product_recommendation'),
          },
        ],
      },
      {
        heading: 'Pricing Insights',
        subtype: 'row',
        horizontalView: true,
        cardRedirectTo: 'priceRecommendations',
        parentApi: 'pricingInsights',
        tiles: [
          priceTag(1, '#E5F5EE', '#108934'),
          priceTag(2, '#FEF7E9', '#875803'),
          priceTag(3, '#F0F5FF', '#212121'),
          priceTag(4, '#F0F5FF', '#212121'),
        ],
      },
      {
        heading: 'Quality Insights',
        subtype: 'column',
        horizontalView: true,
        cardRedirectTo: 'qualityInsights',
        tiles: [
          {
            apiId: 'qualityInsights',
            path: 'qualityInsightsSellerScore',
            statistic: '{$sellerScore}',
            bottomHeading: 'Seller Score',
            rightIcon: '{$ratingLevel}',
            variables: {'{$sellerScore}': 'NA', '{$ratingLevel}': 'none'},
            dynamicProps: {color: 'white'},
          },
          {
            apiId: 'qualityInsightsLoss',
            path: 'qualityInsightsLoss',
            bottomHeading: 'Loosing sales worth ₹{$gmvLoss}',
            variables: {'{$gmvLoss}': 'NA', '{$url1}': '', '{$url2}': '', '{$url3}': ''},
            dynamicProps: {color: 'white', images: 'circle'},
          },
        ],
      },
    ],
  },
  {label: 'New ideas for your shop', type: 'EMPTY'},
]);

export const lists: Area = {
  rootFields: {
    getNavigationGrowthFromConfig: () => growth,
    getNavigationMoreFromConfig: () => more,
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
