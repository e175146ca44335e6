import dayjs from 'dayjs';
import {staticHost} from '../../addresses';
import {type Area, type SellerCall} from '../../area';
import {pageOf} from '../../paging';
import {offersIn, offerWith, tags} from './offers';
import {cohortOffers, sales} from './sales';
import {recordOf, termsOf} from './records';
import {schema} from './schema';

interface ListQuery {
  viewType: string;
  tagName?: string | null;
  pageNo: number;
  /** The size of a page. */
  offset: number;
}

interface Named {
  offerPgId: string;
}

/** Discounts that the marketplace offers on a shop's products, and the shop's part in them. */
export const promotions: Area = {
  schema,
  rootFields: {
    promotions_getPromotionsTags: (_args: object, {shop}: SellerCall) => ({
      promotionTags: tags.map(tag => ({
        ...tag,
        count: offersIn(shop, 'ELIGIBLE', tag.tag_name).length,
      })),
    }),

    promotions_getPromotionsCount: (
      {data}: {data: {name: string; viewType: string}[]},
      {shop}: SellerCall,
    ) => ({
      promotionCounts: data.map(({name, viewType}) => ({
        key: name,
        count: offersIn(shop, viewType).length,
      })),
    }),

    promotions_getPromotionsListV2(
      {viewType, tagName, pageNo, offset}: ListQuery,
      {shop}: SellerCall,
    ) {
      const {rows, hasMore} = pageOf(offersIn(shop, viewType, tagName), pageNo, offset);
      return {hasMore, list: rows.map(recordOf)};
    },

    promotions_getPromotionsConfig: (_args: object, {origin}: SellerCall) => ({
      promotionLabelConfig: [
        {
          promotionLabel: 'PRICE_PROMISE',
          detailsImageUrl: `${staticHost(origin)}/images/offer.png`,
          primaryText: 'Part of the Price Promise',
          secondaryText: 'Buyers see these products at the top of the sale.',
          tertiaryText: 'The marketplace pays a third of the discount.',
        },
      ],
    }),

    promotions_getPromotionsConfigV2: (_args: object, call: SellerCall) => ({
      promotionConfig: {
        offerWidgetConfig: {events: sales(call), cohortOffers: cohortOffers(call.shop)},
      },
    }),

    promotions_getPromotionsCohorts: (_args: object, {shop}: SellerCall) => ({
      promotionCohorts: [
        'DEFAULT-COHORT',
        `${shop.seller.profile.zorbel_tier_v2?.tier?.toUpperCase()}-SELLERS`,
      ],
    }),

    promotions_getPromotionsDetailsV2: ({offerPgId}: Named, {shop}: SellerCall) =>
      recordOf(offerWith(shop, offerPgId)),

    promotions_getPromtionsTnC: ({offerPgId}: Named, {shop}: SellerCall) =>
      termsOf(offerWith(shop, offerPgId)),

    promotions_optOutPromotions({offerPgId}: Named, {shop}: SellerCall) {
      const offer = offerWith(shop, offerPgId);
      if (offer.isBinding || offer.participation !== 'OPTED_IN') return false;
      Object.assign(offer, {participation: 'OPTED_OUT', optedOutAt: dayjs()});
      return true;
    },
  },
};
