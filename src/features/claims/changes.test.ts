import {moment} from '@test/moment';
import {openMarketplace} from '@test/openMarketplace';
import {showsOnReturn, tellsRefusals, tellsTruly} from '@test/tellsTruly';
import {query} from '@/runtime/graphql';
import {dataOf, onRepeat} from '@/runtime/net';
import {GET_CLAIM_DETAILS, replyToClaim} from './details/requests';
import {createClaim} from './draft/requests';

const claim = {
  order_id: 'OD4310050',
  order_item_id: 'OI43100501',
  return_id: 'RT5219',
  attachments: [],
};

async function reply() {
  const {getClaimDetails} = dataOf(await query(GET_CLAIM_DETAILS, {claim_id: 'CLM2612260115'}));
  return replyToClaim({
    incident_id: getClaimDetails?.incident_id ?? '',
    thread: {text: '2 &lt; 3<br>pieces', createdBy: 'SELLER', contentType: 'TEXT_HTML'},
    attachments: [],
  });
}

const changes = tellsTruly({
  async 'file a claim'(loseAnswerTo) {
    loseAnswerTo('createClaim');
    return createClaim(claim);
  },

  async 'reply to a claim'(loseAnswerTo) {
    loseAnswerTo('updateTvgClaimConversation');
    return reply();
  },
});

tellsRefusals({
  async 'file a claim with photos after a colleague has filed one without'() {
    const attachments = [{name: 'torn.jpg', path: 'uploads/torn.jpg'}];
    await createClaim(claim);
    return ['No claim can be made for this return', await createClaim({...claim, attachments})];
  },
});

showsOnReturn(changes, {
  'file a claim': {route: 'TVG', counts: ['In Processing, 6', 'In Processing, 7']},
  'reply to a claim': {
    route: 'TVG',
    counts: ['Awaiting Seller Response, 3', 'Awaiting Seller Response, 2'],
  },
});

test('a claim for one part of an order item is no sign of one for another part', async () => {
  const marketplace = await openMarketplace('demo');
  await createClaim(claim);
  marketplace.next({path: 'createClaim', lose: 'call'});
  expect((await createClaim({...claim, return_id: 'RT1'})).error).toBeDefined();
});

test('a reply that was refused by errors in a good answer can be sent again unasked', async () => {
  const marketplace = await openMarketplace('demo');
  const ask = jest.fn(async () => false);
  onRepeat(ask);
  const body = {data: {updateTvgClaimConversation: null}, errors: [{message: 'Closed'}]};
  marketplace.next({path: 'updateTvgClaimConversation', body});
  expect((await reply()).error).toMatchObject({message: 'Closed'});
  expect((await reply()).error).toBeUndefined();
  expect(ask).not.toHaveBeenCalled();
});

test('a reply answered by errors may have arrived where the talk can’t be read', async () => {
  const marketplace = await openMarketplace('demo');
  const body = {data: {updateTvgClaimConversation: null}, errors: [{message: 'Timed out'}]};
  marketplace.next({path: 'updateTvgClaimConversation', body});
  marketplace.next({path: 'getClaimConversation', status: 500});
  expect((await reply()).error?.isUnknown).toBe(true);
});

test('a reply that arrives late is not sent again unasked', async () => {
  const marketplace = await openMarketplace('demo');
  const arrival = moment();
  marketplace.next({path: 'updateTvgClaimConversation', after: arrival.comes});
  const first = reply();
  await jest.advanceTimersByTimeAsync(25_000);
  expect((await first).error).toBeDefined();
  const ask = jest.fn(async () => false);
  onRepeat(ask);
  expect((await reply()).error).toBeDefined();
  arrival.come();
  expect((await reply()).error).toBeUndefined();
  expect(ask.mock.calls).toEqual([
    ['Your reply “2 < 3 pieces” may have reached support already. Send another?'],
    ['Your reply “2 < 3 pieces” has reached support already. Send another?'],
  ]);
  const sent = marketplace.calls.filter(({text}) => text.includes('updateTvgClaimConversation'));
  expect(sent).toHaveLength(1);
});
