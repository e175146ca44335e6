import {tellsTruly} from '@test/tellsTruly';
import {offers} from './list/requests';
import {leaveOffer} from './shared/requests';

tellsTruly({
  async 'leave an offer'(loseAnswerTo) {
    const joined = {viewType: 'OPTED_IN', uiEventFilters: [], categories: []};
    const {data: page} = await offers.fetchPage(joined, 1);
    page?.join();
    loseAnswerTo('promotions_optOutPromotions');
    return leaveOffer(offers.readRows(joined)[0].offerId);
  },
});
