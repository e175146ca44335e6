import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {openMarketplace} from '@test/openMarketplace';
import {renderFeature} from '@test/renderFeature';
import {asyncStore} from '@/platform/asyncStore';
import {navigationRef} from '@/runtime/links';
import {zentiqTargets} from '../growthTargets';
import {priceInsights} from './priceInsights';
import {PriceRecoList} from './PriceRecoList';
import {type AverageSettlement} from './requests.types';
import {formulaOf} from './SettlementStrip';
import {findTag} from './valueTags/ValueTagsBottomSheet';

async function openList() {
  await asyncStore.removeItem('show_price_reco_confirm_dialog');
  const marketplace = await openMarketplace('demo');
  renderFeature('Growth', () => <PriceRecoList tag="ALL" tracker={zentiqTargets} />);
  await screen.findAllByText('Accept');
  const updates = () =>
    marketplace.calls.filter(({text}) => text.includes('"insightUpdate"')).length;
  return {marketplace, updates};
}

const question = 'Change listing price';
const titles = () => screen.getAllByText(/\(.*\)$/).map(({props}) => String(props.children));

test('a price is asked about until the seller has had enough of it; a refusal changes nothing', async () => {
  const {marketplace, updates} = await openList();
  const [first] = titles();
  const accept = () => fireEvent.press(screen.getAllByText('Accept')[0]);

  accept();
  await screen.findByText(question);
  fireEvent.press(screen.getByText('CANCEL'));
  await waitFor(() => expect(screen.queryByText(question)).not.toBeOnTheScreen());
  expect(updates()).toBe(0);

  const refusal = {data: {metrics_insightUpdate: {insightUpdated: null}}};
  marketplace.next({path: 'insightUpdate', body: refusal});
  accept();
  fireEvent.press(await screen.findByText("Don't show this message again"));
  fireEvent.press(screen.getByText('ACCEPT'));
  await screen.findByText('Failed to apply New Listing Price');
  expect(titles()[0]).toBe(first);

  accept();
  await screen.findByText('New listing price applied');
  expect(updates()).toBe(2);
  expect(titles()[0]).not.toBe(first);
});

test('a price that was accepted stays away while the marketplace still recommends it', async () => {
  const {marketplace} = await openList();
  const late = await priceInsights.list.fetchPage(1, priceInsights.getVariables('ALL', ''));
  const body = {data: {metrics_insightSearch: {insights_list: late.data?.rows}}};
  const [first, second] = titles();
  marketplace.next({path: 'Metrics_insightSearch', body, times: 9});
  fireEvent.press(screen.getAllByText('Accept')[0]);
  fireEvent.press(await screen.findByText('ACCEPT'));
  await waitFor(() => expect(titles()[0]).toBe(second));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(titles()).not.toContain(first);
});

test('the price that the settlement sheet offers is applied once the sheet has made room', async () => {
  const {updates} = await openList();
  fireEvent.press(screen.getAllByText(/^₹\d+\.\d+$/)[0]);
  fireEvent.press(await screen.findByText(/^Apply ₹/));
  await screen.findByText(question);
  fireEvent.press(screen.getByText('ACCEPT'));
  await screen.findByText('New listing price applied');
  expect(updates()).toBe(1);
});

test('while the answer about a price is under way, it is not decided again', async () => {
  const {marketplace} = await openList();
  const [first] = titles();
  marketplace.next({path: 'insightUpdate', delay: 50});
  fireEvent.press(screen.getAllByText('Ignore')[0]);
  fireEvent.press(screen.getByText(first));
  fireEvent.press(screen.getAllByText('Edit')[0]);
  expect(navigationRef.getCurrentRoute()?.params).toBeUndefined();
  await waitFor(() => expect(titles()[0]).not.toBe(first));
});

test('the average is explained for one or two kinds of fulfilment', () => {
  const zone = (split_percentage: number, settlement_value: number) => ({
    split_percentage,
    settlement_value,
  });
  const split = {national: zone(50, 100), zonal: zone(30, 110), local: zone(20, 120)};
  const settle = (...zone_level_splits: object[]) =>
    formulaOf({settlement_value: 107, zone_level_splits} as AverageSettlement).map(line =>
      line.replaceAll('\u00a0', ' '),
    );
  const terms = '0.5 x 100  +  0.3 x 110  +  0.2 x 120';
  expect(settle(split)).toEqual([`₹107 = ${terms}`]);
  expect(settle(split, {...split, local: null})).toEqual([
    `₹107 = (${terms})`,
    ' + (0.5 x 100  +  0.3 x 110  +  0 x 0)',
  ]);
  expect(settle(split, split, split)).toEqual([]);
});

test.each([
  ['K_event', 'K_event'],
  ['K_other', 'K'],
  ['X', undefined],
])('the sheet for the tag %s tells of %s', (key, found) => {
  expect(findTag([{tagKey: 'K'}, {tagKey: 'K_event'}], key)?.tagKey).toBe(found);
});
