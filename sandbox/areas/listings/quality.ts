import {type Area, type SellerCall} from '../../area';
import {type Listing, listingWith} from '../../shop/listings';
import {plainPictureAddress} from '../../shop/pictures';
import {summaryOf} from './records';

const grades = ['Bad', 'Average', 'Good', 'Excellent'] as const;

/** What each grade asks for: stars, and percent of returns. */
const bands = [
  {listing_avg_rating: 3.4, listing_rvp_percentage: 16},
  {listing_avg_rating: 3.9, listing_rvp_percentage: 12},
  {listing_avg_rating: 4.3, listing_rvp_percentage: 8},
  {listing_avg_rating: 4.6, listing_rvp_percentage: 4},
];

const placeOf = ({quality}: Listing) => grades.indexOf(quality);

const insights = [
  {
    reason: 'Smaller than expected',
    description: 'Buyers write that the pictures make the product look larger.',
    reason_sub_reason: 'SIZE_SMALLER',
    cta_title: 'Show the real size',
    count: 3,
    action: 'CATALOG',
  },
  {
    reason: 'Damaged on the way',
    description: 'The box was dented when it arrived.',
    reason_sub_reason: 'DAMAGED_IN_TRANSIT',
    cta_title: 'Pack more safely',
    count: 2,
    action: 'PACKAGING',
  },
  {
    reason: 'Changed their mind',
    description: 'Nothing was wrong with the product.',
    reason_sub_reason: 'NO_LONGER_NEEDED',
    count: 0,
  },
];

const advice: Readonly<Record<string, {title: string; details: string}[] | undefined>> = {
  SIZE_SMALLER: [
    {title: 'Add a picture in a hand', details: 'Buyers see at once how large the product is.'},
    {title: 'Name the measures', details: 'Write length, width and height in the first line.'},
  ],
  DAMAGED_IN_TRANSIT: [
    {title: 'Use a stronger box', details: 'Five layers of cardboard keep their shape.'},
    {title: 'Fill the gaps', details: 'Paper on all sides keeps the product in its place.'},
  ],
};

const measure = (ratings: number, returns: number) => ({
  act_ratings: {value: ratings},
  act_returns: {value: returns},
});

export const quality: Area = {
  sellerRoutes: {
    'POST /listings/detail/:id/listingCard/QUALITY'(call: SellerCall) {
      const listing = listingWith(call.shop, call.params.id);
      const isNew = !summaryOf(listing, call).reviews;
      const grade = {
        lqs_grade: listing.quality,
        is_derived_value: 0,
        ratings_bm: 4.5,
        returns_bm: 5,
      };
      return {
        key: 'QUALITY',
        lqs_grade_details_list: isNew ? [] : [grade],
        return_insights: listing.quality === 'Excellent' ? [] : insights,
        customer_reviews: {
          pros: [
            {pivot: 'Value for money', text: 'Most would buy it again at this price.'},
            {pivot: 'Delivery', text: 'It came a day earlier than promised.'},
          ],
        },
      };
    },

    'POST /listings/detail/:id/lqs_comparison_with_top_competitors'(call: SellerCall) {
      const listing = listingWith(call.shop, call.params.id);
      const place = placeOf(listing);
      const {listing_avg_rating: ratings, listing_rvp_percentage: returns} = bands[place];
      const picture = plainPictureAddress(listing.product, call.origin, 40);
      return {
        metrics: [
          {
            listing_id: listing.id,
            ...measure(ratings, returns),
            hist_ratings: {value: ratings - 0.1},
            hist_returns: {value: returns + 1.5},
          },
        ],
        similar_listings_details: ['Shree Ganesh', 'Annapurna', 'Navrang'].map((brand, index) => ({
          title: `${brand} ${listing.product.family}`,
          image_url: {'40x40': picture},
          metrics: [measure(4.8 - index / 10, 3 + index)],
        })),
        next_lqs_band: bands[place + 1] ?? null,
      };
    },

    'GET /recommendation/returns/:id'({shop, params}: SellerCall) {
      const listing = listingWith(shop, params.id);
      const loss = (3 - placeOf(listing)) * listing.price * 11;
      const data = [{insight_attributes: {listing_loss_amount: loss}}];
      return {insights_data: {customer_return: {data}}};
    },

    'GET /listings/returns/recommendations': ({query}: SellerCall) => ({
      amount_saved: 25_000,
      recommendations: advice[query.return_sub_reason] ?? [],
    }),

    'POST /listings/returns/recommendations/action': () => undefined,
  },
};
