import {goTo} from '@test/renderFeature';
import {showsOnReturn, tellsTruly} from '@test/tellsTruly';
import {surelaneInsights} from '@/kits/recommendations';
import {updateSurelane} from './requests';

const changes = tellsTruly({
  async 'put a listing into the programme'(loseAnswerTo) {
    const {list, getFilter} = surelaneInsights;
    const filter = getFilter('ALL', '');
    (await list.fetchPage(filter, 1)).data!.join();
    loseAnswerTo('UpdateSurelane');
    return updateSurelane(list.readRows(filter)[0].entity_id, 'OPTIN');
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
