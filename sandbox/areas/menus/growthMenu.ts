import {entry, menuOf, type Tile} from './cards';

/** A tile about verticals, with pictures of their products. */
const about = (content: string, variable: string, path: string, insightType: string): Tile => ({
  content,
  rightIcon: 'chevronRight',
  path,
  variables: Object.fromEntries([1, 2, 3].map(number => [`{$${variable}${number}}`, ''])),
  dynamicProps: {insightType, images: 'products', noOfCategory: 3, color: '#F2F2F2'},
});

/** Fill and letters. */
const priceTags = [
  ['#E5F5EE', '#108934'],
  ['#FEF7E9', '#875803'],
  ['#F0F5FF', '#212121'],
  ['#F0F5FF', '#212121'],
];

export const growthMenu = menuOf('growthApp', [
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
          about(
            'Best Sellers in: {$topSellers}',
            'topSeller',
            'attributeInsightsBestSellers',
            'best_seller_recommendation',
          ),
          about(
            'Sold out: {$soldOuts}',
            'soldOut',
            'attributeInsightsSoldOut',
            'out_of_stock_product_recommendation',
          ),
        ],
      },
      {
        heading: 'Pricing Insights',
        subtype: 'row',
        horizontalView: true,
        cardRedirectTo: 'priceRecommendations',
        parentApi: 'pricingInsights',
        tiles: priceTags.map(([color, fontColor], index) => {
          const tag = `{$tag${index + 1}}`;
          return {
            content: tag,
            path: 'priceRecommendations',
            variables: {[tag]: ''},
            dynamicProps: {color, fontColor},
          };
        }),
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
            bottomHeading: 'Losing sales worth ₹{$gmvLoss}',
            variables: {'{$gmvLoss}': 'NA', '{$url1}': '', '{$url2}': '', '{$url3}': ''},
            dynamicProps: {color: 'white', images: 'circle'},
          },
        ],
      },
    ],
  },
]);
