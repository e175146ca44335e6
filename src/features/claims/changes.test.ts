import {showsOnReturn, tellsRefusals, tellsTruly} from '@test/tellsTruly';
import {query} from '@/runtime/graphql';
import {dataOf} from '@/runtime/net';
import {GET_CLAIM_DETAILS, replyToClaim} from './details/requests';
import {createClaim} from './draft/requests';

const claim = {
  order_id: 'OD4310050',
  order_item_id: 'OI43100501',
  return_id: 'RT5219',
  attachments: [],
};

const changes = tellsTruly({
  async 'file a claim'(loseAnswerTo) {
    loseAnswerTo('createClaim');
    return createClaim(claim);
  },

  async 'reply to a claim'(loseAnswerTo) {
    const claim = dataOf(await query(GET_CLAIM_DETAILS, {claim_id: 'CLM2612260115'}));
    loseAnswerTo('updateTvgClaimConversation');
    return replyToClaim({
      incident_id: claim.getClaimDetails?.incident_id ?? '',
      thread: {text: '2 &lt; 3<br>pieces', createdBy: 'SELLER', contentType: 'TEXT_HTML'},
      attachments: [],
    });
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
