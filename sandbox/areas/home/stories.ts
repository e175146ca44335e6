import {appLink, staticHost} from '../../addresses';
import {type Area, type SellerCall} from '../../area';
import {isOpen} from '../../market';
import {listingsOf} from '../../shop/listings';
import {rupees} from '../../texts';
import {verticalName} from '../catalogue/products';
import {firstOf, ranking, soldBetween, sumOf} from '../../shop/sales';

function yearOf({shop}: SellerCall) {
  const sold = soldBetween(shop, firstOf(365));
  const {amount, units} = sumOf(sold);
  const [[bestSeller]] = ranking(sold, ({listing}) => listing.product.family);
  const {product} = listingsOf(shop).find(({product}) => product.family === bestSeller)!;
  return {
    amount: rupees(amount),
    units: units.toLocaleString('en-IN'),
    best_kind: verticalName(product.vertical),
    best_seller: bestSeller,
    states: ranking(sold, (_, {buyer}) => buyer.state).length,
  };
}

const tracking = (name: string) => ({
  ViewedStoryEvent: `Viewed ${name}`,
  CTAClickEvent: `Clicked ${name}`,
  additionalProperties: {campaign: 'year-end'},
});

/** The seller's year in pictures, with the figures left open. */
const stories = (host: string) => [
  {
    __typename: 'ImageCTAStory',
    type: 'ImageCTAStory',
    data: {img: `${host}/stories/year-cover.svg`},
    trackingData: tracking('year cover'),
  },
  {
    __typename: 'CardStory',
    type: 'CardStory',
    data: {
      title: 'What a year!',
      dataPrimary: '<p>Your shop sold for</p><h3>{{amount}}</h3><p>in {{units}} pieces.</p>',
      dataSecondary: [
        'Buyers in {{states}} states opened a parcel of yours.',
        'That is more than last year.',
      ],
      image: `${host}/images/money.png`,
      backGroundImage: `${host}/stories/year-ground.svg`,
    },
    trackingData: tracking('year sales'),
  },
  {
    __typename: 'CardStory',
    type: 'CardStory',
    data: {
      title: 'Your star',
      dataPrimary: '<p>Nothing sold like your</p><h3>{{best_kind}}</h3><p>{{best_seller}}</p>',
      dataSecondary: ['Give it more stock before the next sale.'],
      image: `${host}/images/stock.png`,
      backGroundImage: `${host}/stories/year-ground.svg`,
      appCTA: appLink('listings'),
      cta_title: 'See your listings',
    },
    trackingData: tracking('year star'),
  },
];

export const yearInStories: Area = {
  rootFields: {
    sellerStoriesData: ({event}: {event: string}, call: SellerCall) =>
      event === 'year-end' && isOpen(call.shop) ? {data: yearOf(call)} : null,

    getSellerStories: (_: object, {origin}: SellerCall) => ({
      mobile: {
        storiesTrigger: {
          storiesTriggerImg: `${staticHost(origin)}/stories/year-trigger.png`,
          actionType: 'OPEN_STORIES',
          trackingData: tracking('stories'),
        },
        sellerStories: stories(staticHost(origin)),
      },
    }),
  },

  schema: /* GraphQL */ `
    extend type Query {
      sellerStoriesData(event: String!): JSON
      getSellerStories: HomeStories
    }
    type HomeStories {
      mobile: HomeMobileStories
    }
    type HomeMobileStories {
      storiesTrigger: HomeStoriesTrigger
      sellerStories: [HomeStory!]
    }
    type HomeStoriesTrigger {
      storiesTriggerImg: String
      actionType: String
      redirectUrl: String
      trackingData: HomeStoryTracking
    }
    type HomeStoryTracking {
      CTAClickEvent: String
      ViewedStoryEvent: String
      additionalProperties: JSON
    }
    union HomeStory = ImageCTAStory | CardStory
    type ImageCTAStory {
      type: String!
      data: HomeImageStoryData
      trackingData: HomeStoryTracking
    }
    type HomeImageStoryData {
      img: String
      cta: String
      appCTA: String
      cta_title: String
      interaction: String
    }
    type CardStory {
      type: String!
      data: HomeCardStoryData
      trackingData: HomeStoryTracking
    }
    type HomeCardStoryData {
      title: String
      dataPrimary: String
      dataSecondary: [String]
      dataTertiary: [String]
      image: String
      backGroundImage: String
      cta: String
      appCTA: String
      cta_title: String
      interaction: String
    }
  `,
};
