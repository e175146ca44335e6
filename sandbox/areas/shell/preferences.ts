import {type Area, type SellerCall} from '../../area';
import {remember, type Shop} from '../../market';

const preference = (label: string, display_name: string, text: string, value: string) => ({
  preference_id: label,
  display_name,
  label: text,
  data_type: value === 'true' || value === 'false' ? 'BOOLEAN' : 'STRING',
  data_value: {value},
  analytics_label: label,
});

type Preference = ReturnType<typeof preference>;

const preferencesOf = remember((_shop: Shop) => [
  preference('new_orders', 'New orders', 'When a buyer places an order', 'true'),
  preference('dispatch_reminders', 'Dispatch reminders', 'Before an order is late', 'true'),
  preference('payments', 'Payments', 'When money is on its way to your bank', 'true'),
  preference('returns', 'Returns', 'When a buyer sends something back', 'false'),
  preference('offers', 'Offers and events', 'Sales that you can take part in', 'false'),
  preference('language', 'Language', 'The language of your notifications', 'en'),
]);

export const preferences: Area = {
  sellerRoutes: {
    'GET /user/preferences': ({shop}) => ({preferences: preferencesOf(shop)}),

    'POST /user/preferences'({shop, body}: SellerCall<{preferences: Preference[]}>) {
      const known = preferencesOf(shop);
      for (const changed of body.preferences) {
        const index = known.findIndex(({preference_id}) => preference_id === changed.preference_id);
        if (index >= 0) known[index] = changed;
      }
      return {preferences: known};
    },
  },
};
