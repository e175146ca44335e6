import {act, fireEvent, screen} from '@testing-library/react-native';
import {openMarketplace} from '@test/openMarketplace';
import {press} from '@test/press';
import {goTo, openRoute} from '@test/renderFeature';
import {resetForm} from '@test/resetForm';
import {type AdGroup} from '@/kits/ads';
import {dataOf, MakeRequest} from '@/runtime/net';
import {fetchCampaignsList} from '../campaigns/requests';
import {changeCampaign} from '../details/requests';
import {draftOf} from './campaignBody';
import {draftActions, getDraft} from './draftStore';
import {commitCampaign, fetchMarrowinCampaignDetails, updateCampaign} from './requests';

const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));
const type = (label: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);

async function pick(listing: string) {
  const {data} = await MakeRequest<{groups: AdGroup[]}>({
    method: 'post',
    changes: 'nothing',
    path: 'pla/campaigns/group/listings',
    body: [listing],
  });
  act(() => draftActions.setAdGroups(data!.groups as never));
  await settle();
}

async function open(params?: {campaignId: string}) {
  await openRoute('PLA', {screen: 'PLACampaignList'});
  await goTo('PLA', {screen: 'PLACreateCampaign', params});
  await screen.findByLabelText('Campaign Name');
  await settle();
}

/** The first step is saved, the budget is typed. */
async function beginCampaign() {
  const marketplace = await openMarketplace('demo');
  marketplace.next({path: 'pla/tnc/accept', body: {accepted: true}, times: 9});
  await open();
  type('Campaign Name', 'Pongal');
  await pick('LSTLNB3ERT5FO14S1');
  await press('NEXT');
  await screen.findByText('Budget Type');
  const {id} = getDraft()!.saved!.campaignInfo;
  type('Budget & Schedule', '3000');
  await settle();
  return {marketplace, id};
}

/** Then the phone ends the app. */
async function leaveHalfMade() {
  const begun = await beginCampaign();
  screen.unmount();
  return begun;
}

/** A running campaign has a new name that isn't saved; then the phone ends the app. */
async function renameHalf() {
  await openMarketplace('demo');
  const {campaignV2Responses} = dataOf(await fetchCampaignsList(1, {q: 'Slow Movers'}));
  const campaignId = campaignV2Responses![0].campaignInfo.id;
  await open({campaignId});
  type('Campaign Name', 'Pongal');
  await settle();
  screen.unmount();
  return campaignId;
}

const pause = (id: string) => changeCampaign(id, 'PAUSE');
const renameElsewhere = async (id: string) =>
  updateCampaign(id, {...draftOf(dataOf(await fetchMarrowinCampaignDetails(id))), name: 'Diwali'});

test('a new campaign takes the place of none that runs', async () => {
  const {id} = await leaveHalfMade();
  // The seller finds the draft in the list, and starts it from there.
  const draft = dataOf(await fetchMarrowinCampaignDetails(id));
  expect((await commitCampaign(draft)).error).toBeUndefined();
  await open();
  expect(screen.getByLabelText('Campaign Name')).toHaveDisplayValue('');
});

test('a half-made campaign whose draft was deleted since can be begun anew', async () => {
  const {marketplace, id} = await leaveHalfMade();
  marketplace.next({path: `pla/campaigns/marrowin/${id}`, status: 404, times: 9});
  await open();
  expect(screen.getByLabelText('Campaign Name')).toHaveDisplayValue('');
});

test.each([
  ['goes on with what was typed since', '4000', 'Pongal'],
  ['is over where the server has all of it', '3000', ''],
])('a campaign whose saves got no answer %s', async (_, budget, name) => {
  const {marketplace, id} = await beginCampaign();
  const save = async (lose: 'answer' | 'call') => {
    marketplace.next({path: `pla/campaigns/update/${id}`, lose});
    marketplace.next({path: `pla/campaigns/marrowin/${id}`, lose: 'call', times: 4});
    fireEvent.press(screen.getAllByText('NEXT').at(-1)!);
    await screen.findByText(/^No clear answer came/, {}, {timeout: 15_000});
    await settle();
  };
  await save('answer');
  type('Budget & Schedule', '3500');
  await save('call');
  type('Budget & Schedule', budget);
  await settle();
  screen.unmount();
  await open();
  expect(screen.getByLabelText('Campaign Name')).toHaveDisplayValue(name);
});

test('who gives up a half-made campaign begins an empty one: its draft stays as it was saved', async () => {
  await leaveHalfMade();
  await open();
  await resetForm();
  expect(getDraft()).toMatchObject({name: ''});
  expect(getDraft()?.saved).toBeUndefined();
});

test('RESET shows what the shop has by now: a save without an answer may have changed it', async () => {
  const campaignId = await renameHalf();
  await open({campaignId});
  expect((await updateCampaign(campaignId, getDraft()!)).error).toBeUndefined();
  type('Campaign Name', 'Pongal Offers');
  await resetForm();
  await screen.findByDisplayValue('Pongal');
  expect(screen.queryByText(/^Not saved yet/)).not.toBeOnTheScreen();
});

test.each([
  ['comes back, though it was paused meanwhile', pause, 'Pongal'],
  ['gives way to what was changed elsewhere since', renameElsewhere, 'Diwali'],
])('what was written for a running campaign %s', async (_, change, name) => {
  const campaignId = await renameHalf();
  expect((await change(campaignId)).error).toBeUndefined();
  await open({campaignId});
  expect(screen.getByLabelText('Campaign Name')).toHaveDisplayValue(name);
});

test.each([
  ['a new campaign, which starts no earlier than it is gone on with,', undefined],
  ['a running campaign', 'Slow Movers'],
])('what was written for %s keeps its date when it is looked at', async (_, q) => {
  const marketplace = await openMarketplace('demo');
  marketplace.next({path: 'pla/tnc/accept', body: {accepted: true}, times: 9});
  const found = q && dataOf(await fetchCampaignsList(1, {q})).campaignV2Responses;
  const params = found ? {campaignId: found[0].campaignInfo.id} : undefined;
  const openLater = async () => {
    screen.unmount();
    jest.setSystemTime(Date.now() + 75 * 60 * 60 * 1000);
    const opened = new Date();
    await open(params);
    expect(getDraft()!.startDate >= opened).toBe(!params);
    return screen.getByText(/^Not saved yet/).props.children.match(/\d+:.*/)[0] as string;
  };
  await open(params);
  type('Campaign Name', 'Pongal');
  await settle();
  const time = await openLater();
  expect(await openLater()).toBe(time);
});
