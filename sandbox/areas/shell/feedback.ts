import {dashboardOrigin} from '../../addresses';
import {Refusal} from '../../api';
import {type Area, type SellerCall} from '../../area';

export const feedback: Area = {
  sellerRoutes: {
    'POST /feedback'({body}: SellerCall<{is_satisfied: unknown; message: unknown}>) {
      if (typeof body.is_satisfied !== 'boolean' || typeof body.message !== 'string') {
        throw new Refusal(400, {message: 'Please tell us whether you find the app useful'});
      }
      return {success: true};
    },

    'POST /feedback/:category/capture'({body}: SellerCall<{rating?: number}>) {
      // No star is an answer, too.
      if (typeof body.rating !== 'number') throw new Refusal(400, {message: 'Please rate it'});
    },
  },
  appRoutes: {
    'GET /configuration/app/FEATURE'({query, origin}) {
      if (query.key !== 'adid_policy_url') return [];
      return [{key: query.key, value: `${dashboardOrigin(origin)}/policy.html`}];
    },
  },
};
