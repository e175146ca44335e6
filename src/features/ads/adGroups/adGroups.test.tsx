import {act, fireEvent, screen} from '@testing-library/react-native';
import {Alert} from 'react-native';
import {type ConnectedMarketplace} from '@sandbox/inProcess';
import {moment} from '@test/moment';
import {openMarketplace} from '@test/openMarketplace';
import {goTo, openRoute} from '@test/renderFeature';
import {resetForm} from '@test/resetForm';
import {type AdGroup, type Campaign} from '@/kits/ads';
import {navigationRef} from '@/runtime/links';
import {fetchCampaignsList} from '../campaigns/requests';
import {draftOf} from '../wizard/campaignBody';
import {draftActions, getDraft} from '../wizard/draftStore';
import {fetchMarrowinCampaignDetails, updateCampaign} from '../wizard/requests';
import {errorsOf, formOf, resetTo, withPlacements} from './adGroupForm';

const type = (label: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);
const save = () => fireEvent.press(screen.getByLabelText('Save'));
const current = () => navigationRef.getCurrentRoute()?.name;

/** Bids from 4 to 40 rupees are taken for the first, from 5 to 45 for the second. */
const adGroups: AdGroup[] = [
  {name: 'Boxes', commodityId: 700, listingIds: ['L1']},
  {name: 'Boxes', commodityId: 701, listingIds: ['L2', 'L3']},
];

/** Opens the second ad group. `plan` comes before anything is asked. */
async function openAdGroup(plan?: (marketplace: ConnectedMarketplace) => void) {
  const marketplace = await openMarketplace('demo');
  await openRoute('PLA', {screen: 'PLACampaignList'});
  await screen.findByText('Winter Bestsellers');
  plan?.(marketplace);
  draftActions.beginNew(adGroups);
  const params = {adGroup: adGroups[1]};
  await goTo('PLA', {screen: 'PLAEditAdGroup', params});
}

test('of two ad groups of one name each keeps its own listings, bid, limit and keywords', async () => {
  await openAdGroup();
  await screen.findByLabelText('Base Bid');
  type('Base Bid', '20');
  fireEvent.press(screen.getByLabelText('increment value, Homepage'));
  type('Ad Group Budget', '500');
  type('Add Keywords', 'plastic, , toy\nglass');
  save();
  expect(current()).toBe('PLACampaignList');
  expect(getDraft()?.adGroups).toMatchObject([
    {cost: 4, listingIds: ['L1'], budget: null},
    {
      cost: 20,
      listingIds: ['L2', 'L3'],
      placements: [{percentage: 10, absoluteCost: 22}, {}, {}],
      budget: 500,
      excludeKeywords: ['plastic', 'toy', 'glass'],
    },
  ]);
});

test.each([
  ['Base Bid', '4.9', 'Please enter a value between ₹5 - ₹45'],
  ['Base Bid', '1,0', 'Please enter a value for Base Bid'],
  ['Homepage, percent', '900', 'Please enter a value between ₹5 - ₹45'],
  ['Ad Group Budget', '1,000', 'Please enter a budget limit between ₹0 - ₹1,000'],
  ['Ad Group Budget', '1001', 'Please enter a budget limit between ₹0 - ₹1,000'],
])('with "%s" at %s the tick leads back to what is wrong', async (label, text, message) => {
  await openAdGroup();
  await screen.findByLabelText('Base Bid');
  type(label, text);
  fireEvent.press(screen.getAllByText('Boxes')[0]);
  expect(screen.queryByText(message)).not.toBeOnTheScreen();
  save();
  await screen.findByText('Please check the errors in the form');
  screen.getByText(message);
  expect(current()).toBe('PLAEditAdGroup');
});

test('a placement may take the highest bid, though sums of decimals are a little off', () => {
  const form = withPlacements(formOf({...adGroups[0], cost: 40}), {HOMEPAGE: 10});
  const price = {commodityId: 700, pricingInfo: {indicativePrice: 4, ceilingPrice: 44}};
  expect(errorsOf(form, {costModel: 'CPC', price, budgetLimitBounds: [0, 1000]})).toEqual({});
});

test('what the shop has passes as it is', () => {
  const rules = {costModel: 'CPC', budgetLimitBounds: [1000, 1000]} as const;
  const draft = {...adGroups[0], cost: 9};
  expect(errorsOf(resetTo(draft, adGroups[0]), rules)).toEqual({});
  expect(errorsOf(resetTo({...draft, budget: 500}, adGroups[0]), rules)).toEqual({});
});

test('placements that suit one ad group are checked against the bids of all', async () => {
  await openAdGroup();
  await screen.findByLabelText('Base Bid');
  type('Base Bid', '45');
  type('Homepage, percent', '-80');
  fireEvent.press(screen.getByText('Apply same configuration to all AdGroups'));
  save();
  await screen.findByText('Please enter a value between ₹4 - ₹40');
  expect(getDraft()?.adGroups?.[1].cost).toBe(5);
});

test('the tick saves nothing before the placements are there, nor when they failed', async () => {
  const answer = moment();
  await openAdGroup(({next}) =>
    next({path: 'pla/placements', status: 500, body: {message: 'Busy'}, after: answer.comes}),
  );
  save();
  answer.come();
  await screen.findByText('Busy');
  save();
  expect(current()).toBe('PLAEditAdGroup');
  fireEvent.press(screen.getByText('RETRY'));
  await screen.findByText('Homepage');
  save();
  expect(getDraft()?.adGroups?.map(({placements}) => placements?.length)).toEqual([3, 3]);
});

test('what was typed stays when the same listings are confirmed, and is asked about', async () => {
  await openAdGroup();
  await screen.findByLabelText('Base Bid');
  type('Base Bid', '20');
  act(
    () =>
      void draftActions.setAdGroups(
        adGroups.map(group => ({...group, listingIds: [...group.listingIds]})),
      ),
  );
  expect((await screen.findByLabelText('Base Bid')).props.value).toBe('20');
  const question = jest.spyOn(Alert, 'alert');
  act(() => navigationRef.goBack());
  expect(question.mock.lastCall?.[0]).toBe('Discard your changes?');
  expect(current()).toBe('PLAEditAdGroup');
});

test('a bid that was never saved is told as that, and gives way to one that was set since', async () => {
  await openMarketplace('demo');
  const {data: list} = await fetchCampaignsList(1, {q: 'Winter Bestsellers'});
  const {id} = list!.campaignV2Responses![0].campaignInfo;
  const open = async () => {
    draftActions.beginEdit((await fetchMarrowinCampaignDetails(id)).data as Campaign);
    await openRoute('PLA', {screen: 'PLAEditAdGroup', params: {}});
    return screen.findByLabelText('Base Bid');
  };
  const bid = (await open()).props.value as string;
  const typed = String(Number(bid) + 1);
  type('Base Bid', typed);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  screen.unmount();

  expect(await open()).toHaveDisplayValue(typed);
  screen.getByText(/^Not saved yet/);
  await resetForm();
  expect(screen.getByLabelText('Base Bid')).toHaveDisplayValue(bid);
  type('Base Bid', typed);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  screen.unmount();

  const draft = {...getDraft()!, name: 'Pongal'};
  expect((await updateCampaign(id, draft)).error).toBeUndefined();
  expect(await open()).toHaveDisplayValue(typed);
  screen.unmount();

  const changed = draft.adGroups!.map(adGroup => ({...adGroup, cost: Number(bid) + 2}));
  expect((await updateCampaign(id, {...draft, adGroups: changed})).error).toBeUndefined();
  expect(await open()).toHaveDisplayValue(String(Number(bid) + 2));
});

test('a bid that came back with its campaign is told as unsaved; one that is typed now is not', async () => {
  await openMarketplace('demo');
  const {data: list} = await fetchCampaignsList(1, {q: 'Winter Bestsellers'});
  const {id} = list!.campaignV2Responses![0].campaignInfo;
  const {adGroups: saved, ...rest} = (await fetchMarrowinCampaignDetails(id)).data as Campaign;
  // The server has no bids for placements that were never set.
  const campaign = {...rest, adGroups: saved!.map(one => ({...one, costVariation: null}))};
  const draft = draftOf(campaign);
  const [adGroup, ...others] = draft.adGroups!;
  // As it is once listings were picked.
  const changed = {...adGroup, commodityId: String(adGroup.commodityId), cost: 15};
  draftActions.resume({...draft, adGroups: [changed, ...others]}, Date.now(), campaign);
  await openRoute('PLA', {screen: 'PLAEditAdGroup', params: {}});
  await screen.findByLabelText('Base Bid');
  await resetForm();
  expect(screen.getByLabelText('Base Bid')).toHaveDisplayValue(String(adGroup.cost));
  screen.getByText('Homepage');
  type('Base Bid', '16');
  expect(screen.queryByText(/^Not saved yet/)).not.toBeOnTheScreen();
});

test('other listings may make more ad groups: each begins with its own bid', async () => {
  await openAdGroup();
  await screen.findByLabelText('Base Bid');
  type('Base Bid', '20');
  const jars: AdGroup = {name: 'Jars', commodityId: 703, listingIds: ['L9']};
  act(() => draftActions.setAdGroups([jars, ...adGroups]));
  expect((await screen.findByLabelText('Base Bid')).props.value).toBe('7');
  screen.getByText('1 Listing');
});
