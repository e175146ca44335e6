import {tellsTruly} from '@test/tellsTruly';
import {offers} from './list/requests';
import {leaveOffer} from './shared/requests';

tellsTruly({
  'leave an offer': {
    path: 'promotions_optOutPromotions',
    async change() {
      const joined = {viewType: 'OPTED_IN', uiEventFilters: [], categories: []};
      const {data: page} = await offers.fetchPage(joined, 1);
      page?.join();
      return leaveOffer(offers.readRows(joined)[0].offerId);
    },
  },
});
