import {act, fireEvent, screen, waitFor, within} from '@testing-library/react-native';
import {openMarketplace} from '@test/openMarketplace';
import {press} from '@test/press';
import {openRoute} from '@test/renderFeature';
import {type AdGroup} from '@/kits/ads';
import {navigationRef} from '@/runtime/links';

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

test('Surelane: what was refused stays; UNDO tells how it ended, and brings the card back', async () => {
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
  expect([screen.getAllByText('ADD TO SURELANE').length, countOf('Loyvia')]).toEqual([
    length,
    count,
  ]);

  await add();
  await screen.findByText('Listing added to Surelane');
  await waitFor(() => expect(countOf('Loyvia')).toBe(count - 1));
  marketplace.next({path: 'UpdateSurelane', status: 500});
  await press('UNDO');
  await press('RETRY');
  await screen.findByText('Listing removed from Surelane');
  await waitFor(() => expect(countOf('Loyvia')).toBe(count));
  expect(screen.getAllByText('ADD TO SURELANE')).toHaveLength(length);
  const calls = sent('UpdateSurelane');
  expect(calls.map(({action}) => action)).toEqual(['OPTIN', 'OPTIN', 'OPTOUT', 'OPTOUT']);
  expect(new Set(calls.map(({listingIds}) => String(listingIds))).size).toBe(1);
  expect(calls[0].searchFilters).toEqual({internal_state: 'ACTIVE', listing_tier: 'eligible'});
});

test('the first recommendations do not wait for the counts of all kinds, and stay when these come', async () => {
  const marketplace = await openMarketplace('demo');
  const metrics_insightCount = ['inventory', 'price'].map(insight_label => ({
    insight_type: `${insight_label}_recommendation`,
    insight_label,
    count: 5,
  }));
  const body = {data: {metrics_insightCount}};
  marketplace.next({path: 'Metrics_insightCount', body, delay: 9000});
  await openRoute('Growth', {screen: 'Zentiq'});
  await screen.findAllByText('Accept');
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  screen.getByText('inventory');
  screen.getAllByText('Accept');
});

test('counts that failed can be asked for again; a cohort without advice says so', async () => {
  const marketplace = await openMarketplace('demo');
  marketplace.next({path: 'Metrics_insightCount', status: 400});
  marketplace.next({path: 'Metrics_insightCount', body: {data: {metrics_insightCount: []}}});
  await openRoute('Growth', {screen: 'Zentiq'});
  await press('RETRY');
  await screen.findByText('No items found.');
});

test('ads: the advice stays until the campaign runs that was begun with it', async () => {
  await openHub('pla_recommendation');
  const [first, second] = await screen.findAllByLabelText(/^Choose /);
  const count = countOf('Ads');
  fireEvent.press(first);
  fireEvent.press(second);
  const begin = async () => {
    await press('REVIEW (2)');
    await press('CONFIRM');
    await waitFor(() => expect(route()?.name).toBe('PLACreateCampaign'));
    return (route()!.params as {adGroups: AdGroup[]}).adGroups;
  };
  const adGroups = await begin();
  expect(adGroups.flatMap(({listingIds}) => listingIds)).toHaveLength(2);
  act(() => navigationRef.goBack());
  await waitFor(() => expect(countOf('Ads')).toBe(count));

  await begin();
  await press('ACCEPT');
  fireEvent.changeText(await screen.findByLabelText('Campaign Name'), 'Pongal');
  await press('NEXT');
  await screen.findByText('Budget Type');
  fireEvent.changeText(screen.getByLabelText('Budget & Schedule'), '1000');
  fireEvent.press(screen.getAllByText('NEXT').at(-1)!);
  fireEvent.press(await screen.findByRole('button', {name: 'PAY & CREATE', busy: false}));
  await screen.findByText('Ads Campaign created successfully');
  await waitFor(() => expect(countOf('Ads')).toBe(count - 2));
  expect(screen.queryByText(/^REVIEW/, {includeHiddenElements: true})).not.toBeOnTheScreen();
});
