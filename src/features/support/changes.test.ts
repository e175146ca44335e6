import {moment} from '@test/moment';
import {openMarketplace} from '@test/openMarketplace';
import {goTo} from '@test/renderFeature';
import {showsOnReturn, tellsTruly} from '@test/tellsTruly';
import {onRepeat} from '@/runtime/net';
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

test('a ticket that never arrived is not taken for one about something else', async () => {
  const incident = ticketAbout('OD1');
  for (const other of [
    ticketAbout('OD2'),
    ticketAbout('OD1', 'Again'),
    {...incident, subject: 'The courier came too early'},
    {...incident, attachments: [{fileName: 'door.jpg'}]},
  ]) {
    const marketplace = await openMarketplace('demo');
    const {data} = await createIncident(incident);
    expect(data?.referenceNumber).toMatch(/^IN/);
    // The list is late, so that the first one seems to be new.
    marketplace.next({path: 'GET /support/issues', body: {issueList: []}});
    marketplace.next({path: 'POST /support/issues', lose: 'call'});
    expect((await createIncident(other)).error).toBeDefined();
  }
});

const replyWith = (text: string, isRetry = false) =>
  submitReply(
    'IN25120400',
    {thread: {text, createdBy: 'SELLER', contentType: 'TEXT_HTML'}, attachments: []},
    {isRetry},
  );

const messages = [
  ['reply', 'PUT /support/issues/IN25120400', replyWith],
  [
    'request',
    'POST /support/issues',
    (text: string, isRetry = false) => createIncident(ticketAbout('OD1', text), {isRetry}),
  ],
] as const;

test.each(messages)(
  'a %s whose words were mended after it got no answer is sent beside the first for who wants both',
  async (what, path, send) => {
    const marketplace = await openMarketplace('demo');
    const ask = jest.fn(async () => false);
    onRepeat(ask);
    const arrival = moment();
    marketplace.next({path, after: arrival.comes});
    const first = send('40 cm lang');
    await jest.advanceTimersByTimeAsync(25_000);
    expect((await first).error).toBeDefined();
    expect((await send('40 cm long', true)).error).toBeDefined();
    arrival.come();
    expect((await send('40 cm long', true)).error?.message).toMatch(/Nothing more was sent\.$/);
    const sent = () =>
      marketplace.calls.filter(call => `${call.method} ${call.path}` === path).length;
    expect(sent()).toBe(1);
    ask.mockResolvedValue(true);
    expect((await send('40 cm long', true)).error).toBeUndefined();
    expect(sent()).toBe(2);
    const question = (has: string) => [
      `Your ${what} “40 cm lang” ${has} reached support already. Send another?`,
    ];
    expect(ask.mock.calls).toEqual([question('may have'), question('has'), question('has')]);
  },
);

test.each(messages)(
  'once a %s has arrived, other words in a form opened anew are sent unasked',
  async (_, path, send) => {
    const marketplace = await openMarketplace('demo');
    const ask = jest.fn(async () => false);
    onRepeat(ask);
    const arrival = moment();
    marketplace.next({path, after: arrival.comes});
    const first = send('40 cm long');
    await jest.advanceTimersByTimeAsync(25_000);
    expect((await first).error).toBeDefined();
    arrival.come();
    expect((await send('Where is my money?')).error).toBeUndefined();
    expect(ask).not.toHaveBeenCalled();
  },
);

test('a request about one order keeps none about another back', async () => {
  const marketplace = await openMarketplace('demo');
  const ask = jest.fn(async () => false);
  onRepeat(ask);
  marketplace.next({path: 'POST /support/issues', lose: 'call'});
  expect((await createIncident(ticketAbout('OD1'))).error).toBeDefined();
  expect((await createIncident(ticketAbout('OD2'))).error).toBeUndefined();
  expect(ask).not.toHaveBeenCalled();
});

test('an empty page in place of a yes is no yes', async () => {
  const marketplace = await openMarketplace('demo');
  marketplace.next({path: 'PUT /support/issues/IN25120400', body: ''});
  expect((await replyWith('Yes')).error).toMatchObject({isUnknown: true});
});

test('a second picture without a text is not taken for the first one', async () => {
  const marketplace = await openMarketplace('demo');
  const send = (fileName: string) =>
    submitReply('IN25120400', {
      thread: {text: '', createdBy: 'SELLER', contentType: 'TEXT_HTML'},
      attachments: [{fileName, fileUploadUrl: `uploads/${fileName}`, size: 5}],
    });
  expect((await send('front.jpg')).error).toBeUndefined();
  marketplace.next({path: 'PUT /support/issues/IN25120400', lose: 'call'});
  expect((await send('back.jpg')).error).toBeDefined();
});

test('the same words once more are not taken for the first, though these do not show yet', async () => {
  const marketplace = await openMarketplace('demo');
  const thread = {text: 'Yes', createdBy: 'SELLER', contentType: 'TEXT_HTML'} as const;
  const send = (...sentHere: object[]) =>
    submitReply('IN25120400', {thread, attachments: []}, {known: [[], sentHere]});
  expect((await send()).error).toBeUndefined();
  marketplace.next({path: 'PUT /support/issues/IN25120400', lose: 'call'});
  expect((await send({...thread, createdDate: new Date().toISOString()})).error).toBeDefined();
});
