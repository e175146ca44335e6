import {openMarketplace} from '@test/openMarketplace';
import {goTo} from '@test/renderFeature';
import {showsOnReturn, tellsTruly} from '@test/tellsTruly';
import {createIncident} from './create/incident';
import {submitReply} from './details/requests';
import {submitAnswers} from './feedback/requests';

const ticketAbout = (order: string, text = 'Once'): Parameters<typeof createIncident>[0] => ({
  issueType: 'ORD-1',
  subject: 'The courier did not come',
  threads: [{text, createdBy: 'SELLER', contentType: 'TEXT_PLAIN'}],
  additionalFields: [{name: 'ORDER_ID', value: order}],
  attachments: [],
});

const changes = tellsTruly({
  async 'raise a ticket'(loseAnswerTo) {
    loseAnswerTo('POST /support/issues');
    return createIncident(ticketAbout('OD1'));
  },

  async 'reply to a ticket'(loseAnswerTo) {
    loseAnswerTo('IN25120400');
    return submitReply('IN25120400', {
      thread: {text: '2 &lt; 3<br>pieces', createdBy: 'SELLER', contentType: 'TEXT_HTML'},
      attachments: [],
    });
  },

  async 'rate the help with a ticket'(loseAnswerTo) {
    loseAnswerTo('/feedback/answer');
    const answers = {entityId: 'SVIN25120435', qnVersion: 'QN12', answerMappings: []};
    return submitAnswers('IN25120435', answers);
  },
});

// Only with a drawer are tickets screens of the app.
const tickets = {
  route: 'Support',
  account: 'drawer',
  find: () => goTo('Support', {screen: 'SupportHome'}),
} as const;

showsOnReturn(changes, {
  'raise a ticket': {...tickets, counts: ['30', '31']},
  'reply to a ticket': {...tickets, counts: ['2', '1']},
});

test('a ticket that is refused is not taken for one about another order', async () => {
  const marketplace = await openMarketplace('demo');
  const {data} = await createIncident(ticketAbout('OD1'));
  expect(data?.referenceNumber).toMatch(/^IN/);
  marketplace.next({path: 'POST /support/issues', status: 500});
  expect((await createIncident(ticketAbout('OD2'))).error).toBeDefined();
  marketplace.next({path: 'POST /support/issues', status: 500});
  expect((await createIncident(ticketAbout('OD1', 'Again'))).error).toBeDefined();
});
