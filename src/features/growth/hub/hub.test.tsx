import {act, fireEvent, screen, waitFor, within} from '@testing-library/react-native';
import {openMarketplace} from '@test/openMarketplace';
import {openRoute} from '@test/renderFeature';
import {navigationRef} from '@/runtime/links';

const press = async (text: string) => fireEvent.press(await screen.findByText(text));
const route = () => navigationRef.getCurrentRoute();

async function openHub(initialRecoType: string, initialTag = 'ALL') {
  const marketplace = await openMarketplace('demo');
  await openRoute('Growth', {screen: 'Zentiq', params: {initialTag, initialRecoType}}, ['PLA']);
  const sent = (operation: string) =>
    marketplace.calls
      .filter(({text}) => text.includes(`"${operation}"`))
      .map(({text}) => (JSON.parse(text) as {variables: Record<string, unknown>}).variables);
  return {marketplace, sent};
}

/** Of the chip with that label. */
const countOf = (label: string) =>
  Number(
    within(screen.getByRole('button', {name: new RegExp(`^${label}`)}))
      .getAllByText(/^\d+$/)
      .at(-1)!.props.children,
  );

test('Surelane: what was refused stays; UNDO tells how it ended after the card has gone', async () => {
  const {marketplace, sent} = await openHub('surelane_recommendation');
  const add = async () => fireEvent.press((await screen.findAllByText('ADD TO SURELANE'))[0]);
  const {length} = await screen.findAllByText('ADD TO SURELANE');
  const count = countOf('Loyvia');

  marketplace.next({
    path: 'UpdateSurelane',
    body: {data: {metrics_updateSurelane: {success: false}}},
  });
  await add();
  await screen.findByText('Failed to add to Surelane');
  expect([screen.getAllByText('ADD TO SURELANE').length, countOf('Loyvia')]).toEqual([length, count]);

  await add();
  await screen.findByText('Listing added to Surelane');
  await waitFor(() => expect(countOf('Loyvia')).toBe(count - 1));
  marketplace.next({path: 'UpdateSurelane', status: 500});
  await press('UNDO');
  await press('RETRY');
  await screen.findByText('Listing removed from Surelane');
  const calls = sent('UpdateSurelane');
  expect(calls.map(({action}) => action)).toEqual(['OPTIN', 'OPTIN', 'OPTOUT', 'OPTOUT']);
  expect(new Set(calls.map(({listingIds}) => String(listingIds))).size).toBe(1);
  expect(calls[0].searchFilters).toEqual({internal_state: 'ACTIVE', listing_tier: 'eligible'});
});

test('counts that failed can be asked for again; a cohort without advice says so', async () => {
  const marketplace = await openMarketplace('demo');
  marketplace.next({path: 'Metrics_insightCount', status: 400});
  marketplace.next({path: 'Metrics_insightCount', body: {data: {metrics_insightCount: []}}});
  await openRoute('Growth', {screen: 'Zentiq'});
  await press('RETRY');
  await screen.findByText('No items found.');
});

describe('ads', () => {
  const pick = async () => {
    const [first, second] = await screen.findAllByLabelText(/^Choose /);
    fireEvent.press(first);
    fireEvent.press(second);
    fireEvent.press(await screen.findByText('REVIEW (2)'));
    await press('CONFIRM');
  };

  test('what was picked and reviewed begins a campaign', async () => {
    await openHub('pla_recommendation', 'TOP_PERFORMING');
    const cards = await screen.findAllByLabelText(/^Choose /);
    const count = countOf('Ads');
    expect(cards).toHaveLength(count);
    await pick();
    await waitFor(() => expect(countOf('Ads')).toBe(count - 2));
    await waitFor(() => expect(route()?.name).toBe('PLACreateCampaign'));
    const {adGroups} = route()!.params as {adGroups: {listingIds: string[]}[]};
    expect(adGroups.flatMap(({listingIds}) => listingIds)).toHaveLength(2);
    // The next campaign begins without them.
    expect(screen.queryByText(/^REVIEW/, {includeHiddenElements: true})).toBeNull();
  });

  test('a seller who has gone elsewhere meanwhile is not called away, and loses no choice', async () => {
    await openHub('pla_recommendation');
    await pick();
    await screen.findByText('REVIEW (2)');
    act(() => navigationRef.navigate('Growth', {screen: 'SellerInsights'}));
    await act(() => new Promise(resolve => setTimeout(resolve, 700)));
    expect(route()?.name).toBe('SellerInsights');
    act(() => navigationRef.goBack());
    await screen.findByText('REVIEW (2)');
  });
});
