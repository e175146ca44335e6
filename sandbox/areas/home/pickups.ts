import {randomInt} from 'node:crypto';
import {type Area, type SellerCall} from '../../area';
import {placesOf} from '../../shop/places';
import {openWork} from '../../shop/sales';

const locationsOf = ({shop}: SellerCall) =>
  placesOf(shop).map(({id, name, city}) => ({
    location_id: id,
    details: {location_name: name, city},
  }));

/** Each code is good for one handover: whoever asks again gets a new one. */
const otc = (flow: string, type: string) => ({flow, type, otc: String(randomInt(1_000, 10_000))});

/** Where parcels are handed over, and the codes for it. */
export const pickups: Area = {
  sellerRoutes: {
    'GET /user/location/pickup': (call: SellerCall) => ({locations: locationsOf(call)}),
  },

  rootFields: {
    tkr_getOTC({locationId}: {locationId: string}, call: SellerCall) {
      const position = locationsOf(call).findIndex(({location_id}) => location_id === locationId);
      if (position < 0) return {has_error: true, error_code: 'UNKNOWN_LOCATION'};
      const hasParcels = openWork(call.shop).toHandOver > 0;
      return {
        location_id: locationId,
        has_error: false,
        otc_details: [
          ...(hasParcels ? [otc('FORWARD', 'NON_LARGE')] : []),
          ...(position === 0 ? [otc('RETURN', 'NON_LARGE')] : []),
        ],
      };
    },
  },

  schema: /* GraphQL */ `
    extend type Query {
      tkr_getOTC(locationId: String!, flow: String!): HomeOtc
    }
    type HomeOtc {
      location_id: String
      has_error: Boolean
      error_code: String
      otc_details: [HomeOtcDetail!]
    }
    type HomeOtcDetail {
      type: String!
      flow: String!
      otc: String
    }
  `,
};
