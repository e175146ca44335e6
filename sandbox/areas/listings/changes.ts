import dayjs from 'dayjs';
import {Refusal} from '../../api';
import {type Area, type SellerCall} from '../../area';
import {settle} from '../insights/records';
import {changePrice, type Listing, listingsOf, listingWith, stockOf} from '../../shop/listings';

interface Settings {
  listing_ids: string[];
  action: string;
}

interface Activation {
  bulkRequests: {listingId: string}[];
}

interface Recommendation {
  recommendationAttribute: {type: string; value: number};
  basicInfo: {sellerPrice: number | null};
}

const statusAfter: Readonly<Record<string, Listing['status'] | undefined>> = {
  ARCHIVE: 'ARCHIVED',
  DEACTIVATE: 'INACTIVE',
};

/** Whether the listing took the action. */
function perform(listing: Listing, action: string): boolean {
  const status = statusAfter[action];
  const canJoin = listing.tier === 'eligible' || listing.tier === 'surelane';
  if (action === 'ARCHIVE' && listing.isInSale) return false;
  if (status) listing.status = status;
  else if (canJoin) listing.tier = action === 'OPTIN' ? 'surelane' : 'eligible';
  else return false;
  listing.changedAt = dayjs();
  return true;
}

/** What sellers do to their listings. */
export const changes: Area = {
  sellerRoutes: {
    'POST /listings/settings'({shop, body}: SellerCall<Settings>) {
      const chosen = listingsOf(shop).filter(({id}) => body.listing_ids.includes(id));
      const success = chosen.filter(listing => perform(listing, body.action)).map(({id}) => id);
      const failure = body.listing_ids.filter(id => !success.includes(id));
      return {status: success.length > 0 ? 'success' : 'failure', success, failure};
    },

    /** Only what is in stock goes on sale. */
    'POST /listings/attribute/update'({shop, body}: SellerCall<Activation>) {
      const listings = body.bulkRequests.map(({listingId}) => listingWith(shop, listingId));
      if (listings.some(listing => stockOf(listing) === 0)) {
        const message = 'Please add stock before you activate the listing';
        const attributes = [{key: 'actual_stock_size', errors: [{message}]}];
        throw new Refusal(400, {message, errors: [{message}], attributes});
      }
      for (const listing of listings) {
        listing.status = 'ACTIVE';
        listing.changedAt = dayjs();
      }
      return {status: 'success'};
    },

    'PUT /listings/detail/:id/recommendation'({shop, params, body}: SellerCall<Recommendation>) {
      const listing = listingWith(shop, params.id);
      const {type} = body.recommendationAttribute;
      const price = body.basicInfo.sellerPrice;
      if (!price || price > listing.mrp) {
        throw new Refusal(400, {message: 'The price must not be above the MRP'});
      }
      const advice = listing.recommendations.find(known => known.type === type);
      changePrice(listing, price);
      if (advice) settle(shop, advice.key);
      return {status: 'success'};
    },
  },
};
