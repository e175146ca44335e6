import {tellsTruly} from '@test/tellsTruly';
import {fetchPreferences, savePreference} from './settings/requests';

tellsTruly({
  async 'switch a kind of notification off'(loseAnswerTo) {
    const {data} = await fetchPreferences();
    loseAnswerTo('/user/preferences');
    return savePreference({...data!.preferences![0], data_value: {value: 'false'}});
  },
});
