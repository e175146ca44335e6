import {openMarketplace} from '@test/openMarketplace';
import {goTo} from '@test/renderFeature';
import {showsOnReturn, tellsTruly} from '@test/tellsTruly';
import {surelaneInsights} from '@/kits/recommendations';
import {updateSurelane} from './requests';

const changes = tellsTruly({
  async 'put a listing into the programme'(loseAnswerTo) {
    const {list, getVariables} = surelaneInsights;
    const {data: page} = await list.fetchPage(1, getVariables('ALL', ''));
    loseAnswerTo('UpdateSurelane');
    return updateSurelane(page!.rows[0].entity_id, 'OPTIN');
  },
});

showsOnReturn(changes, {
  'put a listing into the programme': {
    route: 'Growth',
    find: () =>
      goTo('Growth', {
        screen: 'Zentiq',
        params: {initialTag: 'ALL', initialRecoType: 'surelane_recommendation'},
      }),
    counts: ['16', '15'],
  },
});

test('a badge that the marketplace took away was not given up by the seller', async () => {
  const {next} = await openMarketplace('demo');
  next({path: 'UpdateSurelane', lose: 'call'});
  next({path: '/listings/detail/L1', body: {key: 'L1', listingTier: 'debadged'}});
  expect((await updateSurelane('L1', 'OPTOUT')).error?.isLost).toBe(true);
});
