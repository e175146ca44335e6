import {fireEvent, screen} from '@testing-library/react-native';
import {showsOnReturn, tellsTruly} from '@test/tellsTruly';
import {offers} from './list/requests';
import {leaveOffer} from './shared/requests';

const changes = tellsTruly({
  async 'leave an offer'(loseAnswerTo) {
    const joined = {viewType: 'OPTED_IN', uiEventFilters: [], categories: []};
    const {data: page} = await offers.fetchPage(1, joined);
    loseAnswerTo('promotions_optOutPromotions');
    return leaveOffer(page!.rows[0].offerId);
  },
});

showsOnReturn(changes, {
  'leave an offer': {
    route: 'Promotions',
    find: async () => fireEvent.press(await screen.findByRole('tab', {name: 'Your Offers'})),
    counts: ['9', '8'],
  },
});
