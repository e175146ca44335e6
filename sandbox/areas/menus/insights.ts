import appConfig from '../../../app.config';
import {type Area, type SellerCall} from '../../area';
import {isOpen} from '../../market';
import {highlightsOf, verticalsOf} from '../../shop/highlights';
import {type Listing, listingsOf} from '../../shop/listings';

/** The marketplace's own address for pictures, which the app does not load from. */
const pictureOf = ({product}: Listing) =>
  `${appConfig.extra?.PICTURE_CDN}/products/${product.picture}.png`;

interface Filter {
  field_name: string;
  values: string[];
}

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
      const wanted = (name: string) =>
        filters.find(({field_name}) => field_name === name)?.values[0];
      const isSoldOut = wanted('insight_sub_type') === 'out_of_stock_product_recommendation';
      const offered = (isSoldOut ? highlightsOf(shop).soldOut : listingsOf(shop)).filter(
        ({product}) => product.vertical === wanted('vertical'),
      );
      // Variants often look the same.
      const looks = new Map(offered.map(listing => [listing.product.picture, listing]));
      return [...looks.values()]
        .slice(0, pageSize)
        .map(listing => ({mapped_osn: listing.product.osn, firstImageUrl: pictureOf(listing)}));
    },

    sellerMetrics(_: object, {shop}: SellerCall) {
      const {seed, profile} = shop.seller;
      return isOpen(shop)
        ? {seller_id: profile.seller_id, seller_score: 78.4 - seed, rating_level: 'GOOD'}
        : null;
    },

    getGmvLoss: (_: object, {shop}: SellerCall) => ({
      aggregations: isOpen(shop)
        ? [{buckets: [{value: 12340 - 830 * shop.seller.seed, aggregation_count: '3'}]}]
        : [],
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
    type MenuSellerMetrics {
      seller_id: String
      is_ru_used: Boolean
      seller_score: Float
      top_categories: [String!]
      display_name: String
      rating_level: String
      last_update: String
      next_update: String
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
