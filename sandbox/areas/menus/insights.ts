import appConfig from '../../../app.config';
import {type Area} from '../../area';

/** Verticals that the shop has, each with the picture of its best product. */
const pictures: Record<string, string> = {
  LUNCH_BOX: 'lunch-box',
  water_bottle: 'water-bottle',
  headphone: 'headphone',
  saree: 'saree',
  pressure_cooker: 'pressure-cooker',
};

/** The marketplace's own address for pictures, which the app does not load from. */
const pictureOf = (name: string) => `${appConfig.extra?.PICTURE_CDN}/products/${name}.png`;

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
  sellerRoutes: {
    'GET /pla/wallet': () => ({available_amount: 4250}),
  },
  rootFields: {
    selection_getSelectionInsightTopVerticals: () => ({
      insights: [
        {
          insight_type: 'best_seller_recommendation',
          top_verticals: ['LUNCH_BOX', 'water_bottle', 'headphone'],
        },
        {
          insight_type: 'out_of_stock_product_recommendation',
          top_verticals: ['saree', 'pressure_cooker'],
        },
      ],
    }),

    getSelectionRecommendations({filters, pageSize}: {filters: Filter[]; pageSize: number}) {
      const vertical = filters.find(({field_name}) => field_name === 'vertical');
      const name = pictures[vertical?.values[0] ?? ''];
      return Array.from({length: name ? pageSize : 0}, (_, index) => ({
        mapped_osn: `OSN${index}`,
        firstImageUrl: pictureOf(name),
      }));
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

    getQualityReturnRecommendations: ({pageSize}: {pageSize: number}) =>
      ['saree', 'headphone', 'lunch-box']
        .slice(0, pageSize)
        .map(name => ({firstImageUrl: pictureOf(name)})),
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
