import {type CardConfig} from '@/kits/serverTiles';

const tracked = (name: string) => ({
  name,
  events: ['click'],
  additionalProperties: {screenName: 'growthApp'},
});

const offers: CardConfig = {
  id: 'Growth Advertisement and Options',
  type: 'TILEWITHPROPS',
  properties: {
    features: {hasRightIcons: true, hasLeftIcons: true, cardViewAll: true},
    listItems: [
      {
        heading: 'Advertisements',
        horizontalView: true,
        subtype: 'column',
        cardRedirectTo: 'advertising',
        trackingData: tracked('advertisingViewAll'),
        props: [
          {
            apiId: 'advertisement',
            rightIcon: 'wallet',
            statistic: '₹{$walletBalance}',
            bottomHeading: 'Wallet Balance',
            navigationPath: 'advertising',
            variables: {'{$walletBalance}': 'NA'},
            trackingData: tracked('advertisement'),
          },
        ],
      },
      {
        heading: 'Other Growth Options',
        horizontalView: false,
        subtype: 'row',
        props: [
          {
            content: 'Offers',
            leftIcon: 'shoppingMode',
            rightIcon: 'chevronRight',
            navigationPath: 'promotions',
            trackingData: tracked('offers'),
          },
        ],
      },
    ],
  },
};

const business: CardConfig = {
  id: 'Brivo and Business',
  type: 'TILE',
  properties: {
    features: {hasRightIcons: true, cardViewAll: true},
    listItems: [
      {
        heading: 'BRIVO | Business',
        horizontalView: true,
        subtype: 'column',
        cardRedirectTo: 'brivoInsights',
        trackingData: tracked('brivoInsightsViewAll'),
        props: [
          {
            apiId: 'brivoInsightsSales',
            topHeading: 'Sales this week',
            statistic: '₹{$currentSales}',
            bottomHeading: 'Previous week: ₹{$prevSales}',
            rightIcon: '{$varIconSales}',
            navigationPath: 'brivoInsightsBusinessHealth',
            variables: {'{$varIconSales}': 'none', '{$prevSales}': 'NA', '{$currentSales}': 'NA'},
            trackingData: tracked('brivoInsightsSales'),
          },
          {
            apiId: 'brivoInsightsImpressions',
            topHeading: 'Impressions this week',
            statistic: '{$currentImpression}',
            bottomHeading: 'Previous week: {$prevImpressions}',
            rightIcon: '{$varIconImpression}',
            navigationPath: 'brivoInsightsBusinessHealth',
            variables: {
              '{$varIconImpression}': 'none',
              '{$prevImpressions}': 'NA',
              '{$currentImpression}': 'NA',
            },
            trackingData: tracked('brivoInsightsImpressions'),
          },
        ],
      },
    ],
  },
};

const products = (insightType: string) => ({
  noOfCategory: 3,
  images: 'rectangle',
  color: '#F2F2F2',
  fontColor: '#4F4F4F',
  insightType,
});

const priceTag = (number: number, color: string, fontColor: string) => ({
  content: `{$tag${number}}`,
  navigationPath: 'priceRecommendations',
  dynamicProps: {color, fontColor},
  variables: {[`{$tag${number}}`]: 'NA'},
  trackingData: tracked(`pricingInsights${number}`),
});

const insights: CardConfig = {
  id: 'Selection Insights',
  type: 'DYNAMICTILE',
  properties: {
    features: {hasRightIcons: true, hasItemSeparator: true, cardViewAll: true},
    listItems: [
      {
        heading: 'Selection Insights',
        horizontalView: true,
        subtype: 'row',
        cardRedirectTo: 'attributeInsights',
        parentApi: 'selectionInsights',
        trackingData: tracked('selectionInsightsViewAll'),
        props: [
          {
            content: 'Best Sellers in: {$topSellers}',
            rightIcon: 'chevronRight',
            navigationPath: 'attributeInsightsBestSellers',
            dynamicProps: products('best_seller_recommendation'),
            variables: {'{$topSeller1}': '', '{$topSeller2}': '', '{$topSeller3}': ''},
            trackingData: tracked('selectionInsightsSoldOut'),
          },
          {
            content: 'Sold out: {$soldOuts}',
            rightIcon: 'chevronRight',
            navigationPath: 'attributeInsightsSoldOut',
            dynamicProps: products('out_of_stock_product_recommendation'),
            variables: {'{$soldOut1}': '', '{$soldOut2}': '', '{$soldOut3}': ''},
            trackingData: tracked('selectionInsightsImpression'),
          },
        ],
      },
      {
        heading: 'Pricing Insights',
        horizontalView: true,
        subtype: 'row',
        cardRedirectTo: 'priceRecommendations',
        parentApi: 'pricingInsights',
        trackingData: tracked('pricingInsightsViewAll'),
        props: [
          priceTag(1, '#E5F5EE', '#108934'),
          priceTag(2, '#FEF7E9', '#875803'),
          priceTag(3, '#F0F5FF', '#212121'),
          priceTag(4, '#F0F5FF', '#212121'),
        ],
      },
      {
        heading: 'Quality Insights',
        horizontalView: true,
        subtype: 'column',
        cardRedirectTo: 'qualityInsights',
        trackingData: tracked('qualityInsightsViewAll'),
        props: [
          {
            apiId: 'qualityInsights',
            rightIcon: '{$ratingLevel}',
            statistic: '{$sellerScore}',
            bottomHeading: 'Seller Score',
            navigationPath: 'qualityInsightsSellerScore',
            dynamicProps: {color: 'white'},
            variables: {'{$sellerScore}': 'NA', '{$ratingLevel}': 'none'},
            trackingData: tracked('qualityInsights_sellerScore'),
          },
          {
            apiId: 'qualityInsightsLoss',
            bottomHeading: 'Losing sales worth ₹{$gmvLoss}',
            navigationPath: 'qualityInsightsLoss',
            dynamicProps: {color: 'white', images: 'circle'},
            variables: {'{$gmvLoss}': 'NA', '{$url1}': '', '{$url2}': '', '{$url3}': ''},
            trackingData: tracked('qualityInsightsLoss'),
          },
        ],
      },
    ],
  },
};

/** The Growth menu of a server that lists none. */
export const growthCards: readonly CardConfig[] = [offers, business, insights];
