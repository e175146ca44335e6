import {fireEvent, screen} from '@testing-library/react-native';
import {moment} from '@test/moment';
import {openMarketplace} from '@test/openMarketplace';
import {goTo} from '@test/renderFeature';
import {showsOnReturn, tellsTruly} from '@test/tellsTruly';
import {dataOf, onRepeat} from '@/runtime/net';
import {fetchCampaignsList} from './campaigns/requests';
import {changeAdGroup, changeCampaign, fetchCampaignDetails} from './details/requests';
import {addFromCODBalance} from './wallet/requests';
import {draftOf} from './wizard/campaignBody';
import {
  commitCampaign,
  createCampaign,
  fetchMarrowinCampaignDetails,
  submitTnCAccepted,
  updateCampaign,
} from './wizard/requests';

async function campaignWith(status: 'SERVICEABLE' | 'DRAFT') {
  const {campaignV2Responses: found} = dataOf(await fetchCampaignsList(1, {status}));
  return dataOf(await fetchMarrowinCampaignDetails(found?.[0].campaignInfo.id ?? ''));
}

const changes = tellsTruly({
  async 'pause a campaign'(loseAnswerTo) {
    const {campaignInfo} = await campaignWith('SERVICEABLE');
    loseAnswerTo('CAMPAIGN/toggle');
    return changeCampaign(campaignInfo.id, 'PAUSE');
  },

  async 'delete a campaign'(loseAnswerTo) {
    const {campaignInfo} = await campaignWith('SERVICEABLE');
    loseAnswerTo('CAMPAIGN/toggle');
    return changeCampaign(campaignInfo.id, 'DELETE');
  },

  async 'pause an ad group'(loseAnswerTo) {
    const {id} = (await campaignWith('SERVICEABLE')).campaignInfo;
    const {adgroups} = dataOf(await fetchCampaignDetails(id));
    loseAnswerTo('ADGROUP/toggle');
    return changeAdGroup(id, adgroups?.[0].id ?? '', 'PAUSE');
  },

  async 'accept the terms'(loseAnswerTo) {
    loseAnswerTo('tnc/accept');
    return submitTnCAccepted();
  },

  async 'create a campaign'(loseAnswerTo) {
    const draft = {...draftOf(await campaignWith('SERVICEABLE')), saved: undefined};
    loseAnswerTo('campaigns/create');
    return createCampaign({...draft, name: 'Pongal ', startDate: new Date()});
  },

  async 'change a campaign'(loseAnswerTo) {
    const campaign = await campaignWith('DRAFT');
    const {id} = campaign.campaignInfo;
    loseAnswerTo(`update/${id}`);
    return updateCampaign(id, {...draftOf(campaign), name: 'Pongal'});
  },

  async 'start a campaign'(loseAnswerTo) {
    await addFromCODBalance(5000);
    const campaign = await campaignWith('DRAFT');
    loseAnswerTo('CAMPAIGN/toggle');
    return commitCampaign(campaign);
  },

  async "pay for a running campaign's higher budget"(loseAnswerTo) {
    const campaign = await campaignWith('SERVICEABLE');
    const budget = String(Number(campaign.campaignInfo.budget) + 500);
    const raised = await updateCampaign(campaign.campaignInfo.id, {...draftOf(campaign), budget});
    loseAnswerTo('CAMPAIGN/toggle');
    return commitCampaign(dataOf(raised));
  },

  async 'add money from the COD balance'(loseAnswerTo) {
    loseAnswerTo('topup/cod');
    return addFromCODBalance(500);
  },
});

test('a campaign that was aborted elsewhere is not taken for one that has started', async () => {
  const marketplace = await openMarketplace('demo');
  const campaign = await campaignWith('DRAFT');
  const aborted = {campaignInfo: {...campaign.campaignInfo, status: 'ABORTED'}};
  marketplace.next({path: 'CAMPAIGN/toggle', lose: 'call'});
  marketplace.next({path: `marrowin/${campaign.campaignInfo.id}`, body: aborted});
  expect((await commitCampaign(campaign)).error).toBeDefined();
});

test('while ₹500 may be on their way, ₹501 are added only for a seller who wants both', async () => {
  const marketplace = await openMarketplace('demo');
  const ask = jest.fn(async () => false);
  onRepeat(ask);
  const arrival = moment();
  marketplace.next({path: 'topup/cod', after: arrival.comes});
  const first = addFromCODBalance(500);
  const second = addFromCODBalance(501);
  await jest.advanceTimersByTimeAsync(25_000);
  expect((await first).error).toBeDefined();
  expect((await second).error).toBeDefined();
  arrival.come();
  expect((await addFromCODBalance(501, true)).error).toBeDefined();
  expect(ask.mock.calls).toEqual([
    ['₹500 may be on their way. Add another ₹501?'],
    ['₹500 have arrived. Add another ₹501?'],
  ]);
  expect(marketplace.calls.filter(({path}) => path.endsWith('topup/cod'))).toHaveLength(1);
});

showsOnReturn(changes, {
  'delete a campaign': {
    route: 'PLA',
    async find() {
      await goTo('PLA', {screen: 'PLACampaignSearch'});
      const field = await screen.findByPlaceholderText('Search by Campaign Name');
      fireEvent.changeText(field, 'Winter');
      fireEvent(field, 'submitEditing');
    },
    counts: ['1 Campaign', '0 Campaigns'],
  },
});

test('what was changed in a running campaign starts, though the first call got lost', async () => {
  const marketplace = await openMarketplace('demo');
  const campaign = await campaignWith('SERVICEABLE');
  marketplace.next({path: 'CAMPAIGN/toggle', lose: 'call'});
  expect((await commitCampaign(campaign)).error).toBeUndefined();
});
