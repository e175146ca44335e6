import {showsOnReturn, tellsTruly} from '@test/tellsTruly';
import {submitApplication} from './apply/requests';

const changes = tellsTruly({
  async 'apply for an approval'(loseAnswerTo) {
    loseAnswerTo('regulations/questionnaire');
    return submitApplication(
      {vertical: 'honey'},
      {
        questionnaire_response: [
          {key: 'licence_number', data: [{value: '1152'}]},
          {key: 'licence', data: [{value: 'uploads/licence.pdf'}]},
        ],
        ignore_warnings: false,
        server_data: {vertical: 'honey', version: '3'},
      },
    );
  },
});

showsOnReturn(changes, {
  'apply for an approval': {route: 'BrandApproval', counts: ['Kurta', 'Honey']},
});
