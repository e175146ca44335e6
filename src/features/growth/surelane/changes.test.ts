import {tellsTruly} from '@test/tellsTruly';
import {surelaneInsights} from '@/kits/recommendations';
import {updateSurelane} from './requests';

tellsTruly({
  async 'put a listing into the programme'(loseAnswerTo) {
    const {list, getFilter} = surelaneInsights;
    const filter = getFilter('ALL', '');
    (await list.fetchPage(filter, 1)).data!.join();
    loseAnswerTo('UpdateSurelane');
    return updateSurelane(list.readRows(filter)[0].entity_id, 'OPTIN');
  },
});
