import appConfig from '../../../app.config';
import {type Area, type SellerCall} from '../../area';
import {highlightsOf, verticalsOf} from '../../shop/highlights';
import {type Listing, listingsOf} from '../../shop/listings';

/** The marketplace's own address for pictures, which the app does not load from. */
const pictureOf = ({product}: Listing) =>
  `${appConfig.extra?.PICTURE_CDN}/products/${product.picture}.png`;

interface Filter {
  field_name: string;
  values: string[];
}

interface InsightSearch {
  filter_by: Filter[];
  group_by: {field_name: string}[];
}

/** How many price recommendations the shop has, by what they are grouped by. */
const priceInsights: Record<string, Record<string, number>> = {
  insight_super_type: {
    best_price_similar_products: 9,
    win_buy_now: 6,
    zorbel_recommendation: 4,
  },
  value_tags: {SALE_PRICE: 8, MOST_VIEWED: 5, LOW_RETURNS: 3},
};

/** What the marketplace advises the shop to list, to price anew or to make better. */
export const insights: Area = {
  rootFields: {
    selection_getSelectionInsightTopVerticals(_: object, {shop}: SellerCall) {
      const {sold, soldOut} = highlightsOf(shop);
      return {
        insights: [
          {
            insight_type: 'best_seller_recommendation',
            top_verticals: verticalsOf(sold).slice(0, 3),
          },
          {
            insight_type: 'out_of_stock_product_recommendation',
            top_verticals: verticalsOf(soldOut).slice(0, 2),
          },
        ],
      };
    },

    getSelectionRecommendations(
      {filters, pageSize}: {filters: Filter[]; pageSize: number},
      {shop}: SellerCall,
    ) {
      const vertical = filters.find(({field_name}) => field_name === 'vertical')?.values[0];
      return listingsOf(shop)
        .filter(({product}) => product.vertical === vertical)
        .slice(0, pageSize)
        .map(listing => ({mapped_osn: listing.product.osn, firstImageUrl: pictureOf(listing)}));
    },

    metrics_insightSearch({searchFilters}: {searchFilters: InsightSearch}) {
      const {filter_by, group_by} = searchFilters;
      const counts = Object.entries(priceInsights[group_by[0].field_name]);
      const isNew = filter_by.some(({values}) => values.includes('NEW_PRODUCT'));
      return {
        aggregations: [
          {
            aggregation_name: group_by[0].field_name,
            buckets: counts.slice(0, isNew ? 1 : undefined).map(([key, count]) => ({
              key,
              label: key,
              aggregation_count: String(count),
            })),
          },
        ],
      };
    },

    metrics_fetchPriceRecoConfig: () => ({
      valueTagsMeta: {
        valueTagsDisplayInfo: [
          {tagKey: 'SALE_PRICE', displayName: 'Sale Price'},
          {tagKey: 'MOST_VIEWED', displayName: 'Most Viewed'},
          {tagKey: 'LOW_RETURNS', displayName: 'Few Returns'},
        ],
      },
    }),

    sellerMetrics: () => ({seller_score: 78.4, rating_level: 'GOOD'}),

    getGmvLoss: () => ({
      aggregations: [{buckets: [{value: 12340, aggregation_count: '3'}]}],
    }),

    getQualityReturnRecommendations: ({pageSize}: {pageSize: number}, {shop}: SellerCall) =>
      highlightsOf(shop)
        .sold.slice(0, pageSize)
        .map(listing => ({firstImageUrl: pictureOf(listing)})),
  },
  schema: /* GraphQL */ `
    extend type Query {
      selection_getSelectionInsightTopVerticals(body: TopVerticalsBody): MenuTopVerticals
      getSelectionRecommendations(
        filters: [SelectionFilterInput!]!
        sort: SelectionSortInput!
        pageNumber: Int!
        pageSize: Int!
      ): [MenuRecommendation!]
      metrics_insightSearch(viewId: String, searchFilters: InsightSearchInput): MenuInsights
      metrics_fetchPriceRecoConfig: MenuPriceConfig
      sellerMetrics: MenuSellerMetrics
      getGmvLoss: MenuLoss
      getQualityReturnRecommendations(pageNumber: Int, pageSize: Int): [MenuRecommendation!]
    }
    input TopVerticalsBody {
      insight_type: String
    }
    type MenuTopVerticals {
      insights: [MenuVerticalsInsight!]
    }
    type MenuVerticalsInsight {
      insight_type: String!
      top_verticals: [String!]
    }
    input SelectionFilterInput {
      field_name: String!
      filter_type: String!
      values: [String!]!
    }
    input SelectionSortInput {
      field_name: String!
      order: String!
    }
    type MenuRecommendation {
      mapped_osn: String
      firstImageUrl: String
    }
    input InsightSearchInput {
      filter_by: [SelectionFilterInput!]
      group_by: [InsightGroup!]
      order_by: [SelectionSortInput!]
    }
    input InsightGroup {
      grouping_name: String!
      field_name: String!
      sort_order: String!
    }
    type MenuInsights {
      aggregations: [MenuInsightAggregation!]
    }
    type MenuInsightAggregation {
      aggregation_name: String
      buckets: [MenuInsightBucket!]
    }
    type MenuInsightBucket {
      key: String!
      label: String
      aggregation_count: String!
    }
    type MenuPriceConfig {
      valueTagsMeta: MenuValueTags
    }
    type MenuValueTags {
      valueTagsDisplayInfo: [MenuValueTag!]
    }
    type MenuValueTag {
      tagKey: String!
      displayName: String!
    }
    type MenuSellerMetrics {
      seller_score: Float
      rating_level: String
    }
    type MenuLoss {
      aggregations: [MenuLossAggregation!]
    }
    type MenuLossAggregation {
      buckets: [MenuLossBucket!]
    }
    type MenuLossBucket {
      value: Float
      aggregation_count: String
    }
  `,
};
