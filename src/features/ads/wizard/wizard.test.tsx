import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import dayjs from 'dayjs';
import {Alert} from 'react-native';
import {moment} from '@test/moment';
import {openMarketplace} from '@test/openMarketplace';
import {press} from '@test/press';
import {goTo, openRoute} from '@test/renderFeature';
import {type AdGroup, type Campaign} from '@/kits/ads';
import {navigationRef, openURL} from '@/runtime/links';
import {dataOf} from '@/runtime/net';
import {fetchCampaignsList} from '../campaigns/requests';
import {withPrices} from './bids';
import {budgetError, paymentOf} from './budget';
import {draftOf, getCampaignReqBody} from './campaignBody';
import {draftActions, getDraft} from './draftStore';

const type = (label: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);

const boxes: AdGroup = {name: 'Boxes', commodityId: 701, listingIds: ['L1', 'L2']};

/** The campaigns, with the terms of advertising accepted or not. */
async function openCampaigns({accepted = true} = {}) {
  const marketplace = await openMarketplace('demo');
  marketplace.next({path: 'pla/tnc/accept', body: {accepted}, times: 2});
  await openRoute('PLA', {screen: 'PLACampaignList'});
  await screen.findByText('Winter Bestsellers');
  const sent = (method: string, path: string) =>
    marketplace.calls.filter(call => call.method === method && call.path.startsWith(path));
  return {marketplace, sent};
}

test('a campaign is created once, though its button is pressed twice', async () => {
  const {marketplace, sent} = await openCampaigns();
  const params = {adGroups: [boxes]};
  await goTo('PLA', {screen: 'PLACreateCampaign', params});
  await screen.findByText('Add a unique name to the Campaign');
  type('Campaign Name', 'Pongal');
  await waitFor(() => expect(screen.getByText('NEXT')).toBeTruthy());
  const answer = moment();
  marketplace.next({path: 'pla/campaigns/create', body: saved, after: answer.comes});
  const next = screen.getByText('NEXT');
  fireEvent.press(next);
  fireEvent.press(next);
  // What is typed now would go on unchecked.
  expect(screen.queryByLabelText('Campaign Name')).not.toBeOnTheScreen();
  answer.come();
  await screen.findByText('Budget Type');
  expect(sent('POST', '/pla/campaigns/create')).toHaveLength(1);
});

test('the steps of the wizard save one campaign', async () => {
  const {marketplace, sent} = await openCampaigns();
  marketplace.next({path: 'pla/campaigns/create', body: saved});
  marketplace.next({path: 'pla/campaigns/update/C1', body: saved});
  const params = {adGroups: [boxes]};
  await goTo('PLA', {screen: 'PLACreateCampaign', params});
  await screen.findByText('Add a unique name to the Campaign');
  type('Campaign Name', 'Pongal');
  await press('NEXT');
  await screen.findByText('Budget Type');
  await waitFor(() => fireEvent.press(screen.getAllByText('NEXT').at(-1)!));
  await screen.findByText('Payment BreakDown');
  expect(sent('POST', '/pla/campaigns/create')).toHaveLength(1);
  expect(sent('PUT', '/pla/campaigns/update/C1')).toHaveLength(1);
});

test('nothing is created before the terms are accepted', async () => {
  const {sent} = await openCampaigns({accepted: false});
  const params = {adGroups: [boxes]};
  await goTo('PLA', {screen: 'PLACreateCampaign', params});
  await press('SKIP');
  type('Campaign Name', 'Pongal');
  await press('NEXT');
  expect(sent('POST', '/pla/campaigns/create')).toHaveLength(0);
  await press('Please accept Terms and Conditions for creating an Ads Campaign');
  screen.getByText('ACCEPT');
});

test('terms that could not be asked for hold nobody up for good', async () => {
  const marketplace = await openMarketplace('demo');
  marketplace.next({path: 'pla/tnc/accept', status: 500});
  marketplace.next({path: 'pla/tnc/accept', body: {accepted: true}});
  await openRoute('PLA', {screen: 'PLACreateCampaign', params: {adGroups: [boxes]}});
  await press('Failed to check Terms and Conditions. Please retry');
  await waitFor(() => expect(screen.getByRole('button', {name: 'NEXT'})).toBeEnabled());
});

test('a link takes what was changed in a campaign away after a question, and only that', async () => {
  await openCampaigns();
  const question = jest.spyOn(Alert, 'alert');
  const edit = async () => {
    await press('Slow Movers');
    fireEvent.press(await screen.findByLabelText('EDIT Action'));
    await screen.findByLabelText('Campaign Name');
    await waitFor(() => expect(screen.getByRole('button', {name: 'NEXT'})).toBeEnabled());
  };
  const follow = () => act(async () => openURL('ovsellerapp://pla'));
  await edit();
  await follow();
  expect(question).not.toHaveBeenCalled();
  await edit();
  type('Campaign Name', 'Pongal');
  await follow();
  expect(question.mock.lastCall?.[0]).toBe('Discard this Campaign?');
});

test('a campaign that is slow to be saved is looked for, and not created twice', async () => {
  const {marketplace, sent} = await openCampaigns();
  const question = jest.spyOn(Alert, 'alert');
  const adGroups = [{...boxes, listingIds: ['LSTLNB3ERT5FO14S1']}];
  await goTo('PLA', {screen: 'PLACreateCampaign', params: {adGroups}});
  await screen.findByText('Add a unique name to the Campaign');
  type('Campaign Name', 'Pongal');
  marketplace.next({path: 'pla/campaigns/create', delay: 31_000});
  await press('NEXT');
  await act(() => jest.advanceTimersByTimeAsync(26_000));
  await screen.findByText(/try again to make sure\.$/);
  await press('NEXT');
  await waitFor(() =>
    expect(question.mock.lastCall?.[1]).toMatch(/^“Pongal” may have been saved already/),
  );
  await act(async () => question.mock.lastCall![2]!.find(({text}) => text === 'NO')!.onPress!());
  await act(() => jest.advanceTimersByTimeAsync(6_000));
  await press('NEXT');
  await screen.findByText('Budget Type');
  expect(sent('POST', '/pla/campaigns/create')).toHaveLength(1);
});

test('a campaign that was renamed after its save got no answer is still one, by its new name', async () => {
  const {marketplace, sent} = await openCampaigns();
  const question = jest.spyOn(Alert, 'alert').mockClear();
  const adGroups = [{...boxes, listingIds: ['LSTLNB3ERT5FO14S1']}];
  await goTo('PLA', {screen: 'PLACreateCampaign', params: {adGroups}});
  await screen.findByText('Add a unique name to the Campaign');
  type('Campaign Name', 'Pongal Ofers');
  marketplace.next({path: 'pla/campaigns/create', lose: 'answer'});
  marketplace.next({path: 'GET /pla/campaigns', status: 500});
  await press('NEXT');
  await screen.findByText(/try again to make sure\.$/);
  // The phone ends the app.
  screen.unmount();
  await openRoute('PLA', {screen: 'PLACampaignList'});
  await goTo('PLA', {screen: 'PLACreateCampaign', params: {adGroups}});
  await screen.findByDisplayValue('Pongal Ofers');
  type('Campaign Name', 'Pongal Offers');
  const drafts = dataOf(await fetchCampaignsList(1, {status: 'DRAFT', q: 'Pongal Ofers'}));
  const [{campaignInfo}] = drafts.campaignV2Responses!;
  const refusal = {status: 400, body: {message: 'Name is taken'}};
  marketplace.next({path: `update/${campaignInfo.id}`, ...refusal});
  await press('NEXT');
  await screen.findByText('Name is taken');
  type('Campaign Name', 'Pongal Offers!');
  await press('NEXT');
  await screen.findByText('Budget Type');
  await waitFor(() => expect(screen.queryByText(/make sure|is taken/)).not.toBeOnTheScreen());
  expect(question).not.toHaveBeenCalled();
  expect(sent('POST', '/pla/campaigns/create')).toHaveLength(1);
  expect(getDraft()?.saved?.campaignInfo.name).toBe('Pongal Offers!');
});

test('what a running campaign advertises stays in it', async () => {
  await openCampaigns();
  await press('Slow Movers');
  fireEvent.press(await screen.findByLabelText('EDIT Action'));
  fireEvent.press(await screen.findByLabelText(/^Products, \d+ Listings$/));
  await press('REVIEW');
  await screen.findAllByText('Fulfilled by');
  expect(screen.queryByText('REMOVE')).not.toBeOnTheScreen();
});

test('listings that are confirmed once more leave bids, limits and keywords as they were', async () => {
  await openCampaigns();
  await press('Slow Movers');
  fireEvent.press(await screen.findByLabelText('EDIT Action'));
  const listings = await screen.findByLabelText(/^Products, \d+ Listings$/);
  const own = {cost: 20, budget: 500, excludeKeywords: ['toy']};
  act(() =>
    draftActions.setAdGroupsOnly(getDraft()!.adGroups!.map(adGroup => ({...adGroup, ...own}))),
  );
  const before = getCampaignReqBody(getDraft()!);
  fireEvent.press(listings);
  await press('REVIEW');
  await screen.findAllByText('Fulfilled by');
  await press('CONFIRM');
  await screen.findByText('Campaign Name');
  expect(getCampaignReqBody(getDraft()!)).toEqual(before);
});

test('of a running campaign only the difference is paid, also after a start that failed', async () => {
  const {marketplace, sent} = await openCampaigns();
  await press('Slow Movers');
  fireEvent.press(await screen.findByLabelText('EDIT Action'));
  await press('NEXT');
  await screen.findByText('Budget Type');
  type('Budget & Schedule', '2000');
  screen.getByText('You cannot decrease the Campaign budget (current budget: ₹5,500)');
  type('Budget & Schedule', '6500.5');
  fireEvent.press(screen.getAllByText('NEXT').at(-1)!);
  await screen.findByText('Wallet Deductions : ₹1,000.50');
  expect(sent('PUT', '/pla')).toHaveLength(0);

  marketplace.next({path: 'pla/CAMPAIGN/toggle', body: {toggle_entities: [{success: false}]}});
  await press('PAY & CREATE');
  await screen.findByText('Something went wrong. Please try again later');
  screen.getByText('Previous Payment : ₹5,500');
  act(() => navigationRef.goBack());
  await screen.findByText('₹3.5K / ₹6.5K');
  fireEvent.press(screen.getByLabelText('EDIT Action'));
  await press('NEXT');
  await screen.findByText('Budget Type');
  // What was never paid can be taken back.
  type('Budget & Schedule', '5500');
  expect(screen.queryByText(/You cannot decrease/)).not.toBeOnTheScreen();
  type('Budget & Schedule', '6500.5');
  fireEvent.press(screen.getAllByText('NEXT').at(-1)!);
  await screen.findByText('Wallet Deductions : ₹1,000.50');

  // It is paid, though nobody can tell at first: nothing more is asked for.
  const id = sent('PUT', '/pla')[0].path.split('/').at(-1);
  marketplace.next({path: 'pla/CAMPAIGN/toggle', lose: 'answer'});
  marketplace.next({path: `marrowin/${id}`, status: 500});
  await press('PAY & CREATE');
  await screen.findByText(/^No clear answer came/);
  await screen.findByText('Previous Payment : ₹6,500.50');
  await screen.findByText('Wallet Deductions : ₹0');
  await press('PAY & CREATE');
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('PLACampaignDetails'));
});

/** A draft of ₹1,000 that only has to be paid. */
async function reviewDraft() {
  const {marketplace, sent} = await openCampaigns();
  await press('Republic Day Teaser');
  fireEvent.press(await screen.findByLabelText('EDIT Action'));
  await press('NEXT');
  await screen.findByText('Budget Type');
  type('Budget & Schedule', '1000');
  fireEvent.press(screen.getAllByText('NEXT').at(-1)!);
  await screen.findByText('Wallet Deductions : ₹1,000');
  return {marketplace, record: `marrowin/${sent('PUT', '/pla')[0].path.split('/').at(-1)}`};
}

test('a start that got lost can be tried again at once, however long the looks after it take', async () => {
  const {marketplace, record} = await reviewDraft();
  marketplace.next({path: 'pla/CAMPAIGN/toggle', lose: 'call'});
  marketplace.next({path: record});
  [record, 'pla/wallet'].forEach(path => marketplace.next({path, delay: 60_000}));
  await press('PAY & CREATE');
  await screen.findByText(/^No connection/);
  await press('PAY & CREATE');
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('PLACampaignDetails'));
});

test('money is asked for no campaign that may be paid, also when the wallet is short by now', async () => {
  const {marketplace, record} = await reviewDraft();
  marketplace.next({path: 'pla/CAMPAIGN/toggle', lose: 'answer'});
  marketplace.next({path: record, status: 500});
  marketplace.next({path: record, lose: 'line', times: 9});
  marketplace.next({path: 'pla/wallet', body: {available_amount: 1}, times: 9});
  await press('PAY & CREATE');
  await screen.findByText(/^No clear answer came/);
  await act(() => jest.advanceTimersByTimeAsync(2000));
  screen.getByText('PAY & CREATE');
  expect(screen.queryByText('ADD MONEY')).not.toBeOnTheScreen();
});

test('a campaign that has begun counts as begun, though the answer to that got lost', async () => {
  const {marketplace, record} = await reviewDraft();
  const begun = {campaignInfo: {...saved.campaignInfo, status: 'SERVICEABLE'}};
  marketplace.next({path: 'pla/CAMPAIGN/toggle', status: 500, body: {message: 'Timed out'}});
  marketplace.next({path: record, body: begun});
  await press('PAY & CREATE');
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('PLACampaignDetails'));
  expect(screen.queryByText('Timed out')).not.toBeOnTheScreen();
});

const catalogue = [{type: 'HOME'}];
const prices = {
  701: {commodityId: 701, pricingInfo: {indicativePrice: 5}, roiInfo: {defaultRoi: 6}},
};
const home = (percentage: number, absoluteCost: number | null) => [
  {type: 'HOME', percentage, absoluteCost},
];

test.each<[string, Partial<AdGroup>, Partial<Parameters<typeof withPrices>[1]>, Partial<AdGroup>]>([
  ['come before the catalogue', {}, {placements: null}, {cost: 5, placements: undefined}],
  ['come first', {}, {}, {cost: 5, placements: home(0, 5)}],
  [
    'leave a bid as it is',
    {cost: 8, placements: home(50, 12)},
    {},
    {cost: 8, placements: home(50, 12)},
  ],
  [
    'are for clicks again',
    {cost: 6, placements: home(50, 30)},
    {isReset: true},
    {cost: 5, placements: home(50, 7.5)},
  ],
])('bids when prices %s', (_, before, update, after) => {
  const known = {costModel: 'CPC', prices, placements: catalogue, ...update} as const;
  expect(withPrices([{...boxes, ...before}], known)).toEqual([{...boxes, ...after}]);
});

test('a bid in rupees never becomes a return, also while the prices are missing', async () => {
  await openMarketplace('demo');
  draftActions.beginNew([{...boxes, cost: 12}]);
  draftActions.setCostModel('ROI');
  expect(getDraft()?.adGroups?.[0].cost).toBeNull();
  await waitFor(() => expect(getDraft()?.adGroups?.[0].cost).toBe(6));
});

test('listings that were chosen while a step was saved are not replaced by the answer', async () => {
  await openMarketplace('demo');
  draftActions.beginNew([boxes]);
  const sent = getDraft()!;
  draftActions.setAdGroups([{...boxes, listingIds: ['L3']}]);
  draftActions.adoptSaved(saved, sent);
  expect(getDraft()).toMatchObject({saved, adGroups: [{listingIds: ['L3']}]});
});

test('a campaign that was saved after its wizard had been left becomes no part of the next one', async () => {
  await openMarketplace('demo');
  draftActions.beginNew([boxes]);
  const sent = getDraft()!;
  draftActions.beginNew([boxes]);
  expect(draftActions.adoptSaved(saved, sent)).toBe(false);
  expect(getDraft()?.saved).toBeUndefined();
});

const saved: Campaign = {
  campaignInfo: {
    id: 'C1',
    name: 'Pongal',
    status: 'DRAFT',
    costModel: 'CPC',
    budgetType: 'DAILY_BUDGET',
    grossBudget: 400,
    pacing: 'EVEN',
    startDate: '2026-12-24T10:00:00.000Z',
    endDate: '2026-12-30T10:00:00.000Z',
  },
  adGroups: [
    {
      id: 'A1',
      name: 'Boxes',
      commodityId: 701,
      budget: 300,
      cost: 8,
      excludeKeywords: ['steel'],
      listingBanners: [{listingId: 'L1'}, {listingId: 'L2'}],
      costVariation: {placements: home(50, 12)},
    },
  ],
};

test('a campaign that was opened is sent with all that it had', () => {
  const {campaignInfo, adGroups} = getCampaignReqBody(draftOf(saved));
  expect(campaignInfo).toMatchObject({
    name: 'Pongal',
    costModel: 'CPC',
    budgetType: 'DAILY_BUDGET',
    budget: 400,
    pacing: 'EVEN',
    listings: {manual: ['L1', 'L2']},
    tillBudgetEnds: false,
  });
  expect(dayjs(campaignInfo.endDate).toISOString()).toBe('2026-12-30T10:00:00.000Z');
  expect(adGroups).toEqual([
    {
      id: 'A1',
      name: 'Boxes',
      commodityId: '701',
      budget: 300,
      cost: 8,
      costModel: 'CPC',
      excludedKeyword: ['steel'],
      listingRequests: [{listingId: 'L1'}, {listingId: 'L2'}],
      costVariation: {placements: home(50, 12)},
    },
  ]);
});

test('what was paid for a running campaign is its gross budget', () => {
  const campaignInfo = {...saved.campaignInfo, status: 'SERVICEABLE', budget: 350} as const;
  const draft = {...draftOf({...saved, campaignInfo}), budget: '500'};
  expect(paymentOf(draft, 1000)).toMatchObject({paid: 400, deduction: 100});
});

test('a daily budget counts as a total one where the marketplace bids by itself', () => {
  const draft = {...draftOf(saved), costModel: 'ROI'} as const;
  expect(budgetError(draft)).toBe('Total Campaign Budget has to be more than ₹1,000');
  const {campaignInfo, adGroups} = getCampaignReqBody(draft);
  expect(campaignInfo).toMatchObject({budgetType: 'TOTAL_BUDGET', pacing: 'NONE'});
  expect(adGroups?.[0].costVariation).toBeUndefined();
});
