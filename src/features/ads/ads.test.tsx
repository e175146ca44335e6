import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import dayjs from 'dayjs';
import {FlatList} from 'react-native';
import {openMarketplace} from '@test/openMarketplace';
import {press} from '@test/press';
import {openRoute} from '@test/renderFeature';
import {type AdsScreens} from '@/routes';
import {navigationRef} from '@/runtime/links';
import {customDuration, datesOf} from './campaigns/durations';
import {getReadableCampaignDuration} from './shared/dates';

const open = <Name extends keyof AdsScreens>(name: Name, params?: AdsScreens[Name]) =>
  openRoute('PLA', {screen: name, params} as never);

const pressNamed = (label: string) => fireEvent.press(screen.getByLabelText(label));
const goBack = () => act(() => navigationRef.goBack());

test('live campaigns never stand under another status: what failed to load says so', async () => {
  const marketplace = await openMarketplace('demo');
  await open('PLACampaignList');
  await screen.findByText('Winter Bestsellers');
  marketplace.next({path: 'pla/campaigns', status: 500, body: {}});
  pressNamed('Paused filter');
  await screen.findByText('Oops! Something went wrong.');
  expect(screen.queryByText('Winter Bestsellers')).not.toBeOnTheScreen();
  screen.getByText('-- Campaigns');
  fireEvent.press(screen.getByText('RETRY'));
  await screen.findByText('New Year Gifting');
  expect(screen.queryByText('Winter Bestsellers')).not.toBeOnTheScreen();
});

test('a campaign that was paused and then deleted leaves at once, and takes no other card with it', async () => {
  const {next} = await openMarketplace('demo');
  await open('PLACampaignList');
  await screen.findByText('Winter Bestsellers');
  pressNamed('Live filter');
  await screen.findByText('4 Campaigns');
  fireEvent.press(await screen.findByText('Winter Bestsellers'));
  fireEvent.press(await screen.findByLabelText('PAUSE Action'));
  await screen.findByLabelText('RESUME Action');
  pressNamed('More Actions');
  next({path: 'pla/campaigns', delay: 5000});
  fireEvent.press(await screen.findByText('DELETE'));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('PLACampaignList'));
  expect(screen.queryByText('Winter Bestsellers')).not.toBeOnTheScreen();
  screen.getByText('3 Campaigns');
  screen.getByText('Clearance Week');
});

test('on a slow line, too, a paused campaign is shown as paused at once, also in the list', async () => {
  const marketplace = await openMarketplace('demo');
  await open('PLACampaignList');
  await screen.findByText('Winter Bestsellers');
  const paused = screen.getAllByText('Paused').length;
  await press('Winter Bestsellers');
  const pause = await screen.findByLabelText('PAUSE Action');
  const {path} = marketplace.calls.find(call => /campaigns\/CMP/.test(call.path))!;
  [path, 'pla/campaigns'].forEach(path => marketplace.next({path, delay: 60_000, times: 9}));
  fireEvent.press(pause);
  await screen.findByLabelText('RESUME Action');
  goBack();
  expect(screen.getAllByText('Paused')).toHaveLength(paused + 1);
});

test('the details that come while a campaign is being paused stay on its page', async () => {
  const {calls, next} = await openMarketplace('demo');
  await open('PLACampaignList');
  await press('Winter Bestsellers');
  await screen.findByText('Lunch box');
  goBack();
  const {path} = calls.find(call => /campaigns\/CMP/.test(call.path))!;
  next({path, delay: 500});
  next({path: 'pla/CAMPAIGN/toggle', delay: 1_000});
  await press('Winter Bestsellers');
  fireEvent.press(await screen.findByLabelText('PAUSE Action'));
  await act(() => jest.advanceTimersByTimeAsync(800));
  next({path, delay: 60_000, times: 9});
  await screen.findByLabelText('RESUME Action');
  screen.getByText('Lunch box');
});

test('a pull asks for the list and for the figures above it, each once', async () => {
  const {calls} = await openMarketplace('demo');
  await open('PLACampaignList');
  await screen.findByText('Winter Bestsellers');
  await act(() => jest.advanceTimersByTimeAsync(1_000));
  calls.length = 0;
  await act(async () => screen.UNSAFE_getByType(FlatList).props.onRefresh());
  await act(() => jest.advanceTimersByTimeAsync(1_000));
  expect(calls.map(({path}) => path.split('pla/')[1]).sort()).toEqual([
    'campaigns',
    'campaigns/performance',
    'wallet',
  ]);
});

test('figures of this week are those up to now, also when they are asked for again', async () => {
  jest.setSystemTime(new Date('2026-12-23T10:00'));
  const {calls} = await openMarketplace('demo');
  await open('PLACampaignList');
  fireEvent.press(await screen.findByLabelText('Life Time, date range'));
  fireEvent.press(await screen.findByText('This week'));
  const asked = () => calls.findLast(({path}) => path.endsWith('performance'))?.query;
  await waitFor(() => expect(asked()?.endDate).toMatch(/^2026-12-23T10:0/));
  jest.setSystemTime(new Date('2026-12-23T18:00'));
  await act(async () => screen.UNSAFE_getByType(FlatList).props.onRefresh());
  await waitFor(() => expect(asked()?.endDate).toMatch(/^2026-12-23T18:0/));
});

test('an ad group that is deleted leaves no page behind, and its campaign follows at once', async () => {
  const {calls, next} = await openMarketplace('demo');
  await open('PLACampaignList');
  await press('Winter Bestsellers');
  await press('Lunch box');
  fireEvent.press(await screen.findByLabelText('More Actions'));
  next({path: calls.find(({path}) => /campaigns\/CMP/.test(path))!.path, delay: 60_000, times: 9});
  await press('DELETE');
  await screen.findByText('1 Ad Group');
  expect(screen.queryByText('Lunch box')).not.toBeOnTheScreen();
});

test.each([
  ['refuses', {body: {toggle_entities: [{success: false}]}}],
  ['says nothing of it', {body: {}}],
])('a campaign stays as it is when the server %s', async (_, answer) => {
  const marketplace = await openMarketplace('demo');
  await open('PLACampaignList');
  fireEvent.press(await screen.findByText('Winter Bestsellers'));
  marketplace.next({path: 'pla/CAMPAIGN/toggle', ...answer});
  fireEvent.press(await screen.findByLabelText('PAUSE Action'));
  await screen.findByText('Failed to update the Status of the Campaign');
  screen.getByLabelText('PAUSE Action');
});

test('a listing that was paused is still paused when the seller returns to it', async () => {
  await openMarketplace('demo');
  await open('PLACampaignList');
  fireEvent.press(await screen.findByText('Winter Bestsellers'));
  fireEvent.press(await screen.findByText('Lunch box'));
  fireEvent.press(await screen.findByText('Steel Lunch Box (3 Tiers)'));
  const pause = await screen.findByLabelText('PAUSE Action');
  // The second tap comes before the first has been drawn.
  act(() => [pause, pause].forEach(button => fireEvent.press(button)));
  await waitFor(() => expect(screen.queryByLabelText('Please wait')).not.toBeOnTheScreen());
  screen.getByLabelText('RESUME Action');
  goBack();
  await screen.findByText('Paused');
  fireEvent.press(await screen.findByText('Steel Lunch Box (3 Tiers)'));
  await screen.findByLabelText('RESUME Action');
});

test('a listing that the server did not pause is never shown as paused', async () => {
  const marketplace = await openMarketplace('demo');
  await open('PLACampaignList');
  await press('Winter Bestsellers');
  await press('Lunch box');
  await press('Steel Lunch Box (3 Tiers)');
  marketplace.next({path: 'pla/LISTING/toggle', body: {toggle_entities: [{success: false}]}});
  fireEvent.press(await screen.findByLabelText('PAUSE Action'));
  await screen.findByText('Failed to update the Status of the Listing');
  goBack();
  await press('Steel Lunch Box (3 Tiers)');
  await screen.findByLabelText('PAUSE Action');
});

test('figures of one chosen day are those of the whole day', () => {
  const day = new Date(2026, 11, 24);
  const {startDate, endDate} = datesOf(
    customDuration({id: 'CUSTOM', label: ''}, {startDate: day, endDate: day}),
  );
  expect(startDate).toMatch(/^2026-12-24T00:00:00\.000/);
  expect(endDate).toMatch(/^2026-12-24T23:59:59\.999/);
});

test.each([
  ['2024-06-05', undefined, '5 Jun 2024, 12:00 AM - Till budget ends'],
  [String(dayjs('2024-06-05T14:30').unix()), undefined, '5 Jun 2024, 2:30 PM - Till budget ends'],
  [undefined, dayjs('2024-06-05T14:30').valueOf(), 'xxx - 5 Jun 2024, 2:30 PM'],
])('a campaign from %s to %s runs %s', (start, end, text) => {
  expect(getReadableCampaignDuration(start, end).replace('\u00a0', ' ')).toBe(text);
});
