import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {openMarketplace} from '@test/openMarketplace';
import {openRoute} from '@test/renderFeature';
import {navigationRef} from '@/runtime/links';
import {whileChanging} from '@/runtime/renewal';
import {showToast} from '@/ui/overlays';
import {readReward} from './details/requests';
import {readDay} from './shared/RewardDates';

beforeEach(() => jest.mocked(showToast).mockClear());

const mayTakeLong = {timeout: 10_000};
const FAILED = 'Action failed. Please try again later';

async function openHome() {
  const marketplace = await openMarketplace('demo');
  await openRoute('Rewards');
  await screen.findByText('Keep 20 prices at the recommendation', {}, mayTakeLong);
  return marketplace;
}

test('joining: a refusal says so; then it is yet to start, and the card has left', async () => {
  const {next} = await openHome();
  fireEvent.press(screen.getByText('Keep 20 prices at the recommendation'));
  const join = await screen.findByText('Join Now', {}, mayTakeLong);
  const refusal = {__typename: 'RewardsUpdateFailureResponse', error: 'FULL', message: 'Full'};
  next({path: 'rewards_optInReward', body: {data: {rewards_optInReward: refusal}}});
  fireEvent.press(join);
  await waitFor(() => expect(showToast).toHaveBeenLastCalledWith(FAILED));

  next({path: 'GetRewardsList', delay: 60_000, times: 9});
  fireEvent.press(await screen.findByText('Join Now'));
  await screen.findByText('Yet to start');
  expect(showToast).toHaveBeenLastCalledWith(expect.stringMatching(/^Reward joined\./));
  expect(screen.queryByText('Join Now')).not.toBeOnTheScreen();

  act(() => navigationRef.goBack());
  await screen.findByText('Dispatch 50 orders in time');
  expect(screen.queryByText('Keep 20 prices at the recommendation')).not.toBeOnTheScreen();
});

test('what its own page has found out about a reward, its card tells, too', async () => {
  const {next} = await openHome();
  const [, id] = /^ID: (.*)/.exec(String(screen.getAllByText(/^ID: /)[0].props.children))!;
  const reward = (await readReward(id))!;
  const reward_summary = {...reward.reward_summary, display_status_text: 'Ends today'};
  const body = {data: {rewards_getRewardsDetails: {...reward, reward_summary}}};
  next({path: 'GetRewardsDetails', body});
  fireEvent.press(screen.getByText('Keep 20 prices at the recommendation'));
  await screen.findByText('Join Now', {}, mayTakeLong);
  act(() => navigationRef.goBack());
  await screen.findByText('Dispatch 50 orders in time');
  screen.getByText('Ends today');
});

test('when the tab in front is gone the first one takes its place', async () => {
  const {next} = await openHome();
  fireEvent.press(screen.getByRole('tab', {name: /^Results/}));
  const tabs = [{tab: 'AVAILABLE', label: 'Available', count: 1}];
  next({path: 'rewards_getRewardsCount', body: {data: {rewards_getRewardsCount: tabs}}});
  await act(() => whileChanging(['rewards'], async () => {}));
  expect(await screen.findByRole('tab', {name: 'Available (1)'})).toBeSelected();
  await screen.findByText('Keep 20 prices at the recommendation');
});

test('a reward put aside leaves the list, and the next one of the full page takes its place', async () => {
  const {calls} = await openHome();
  const asked = () =>
    calls
      .map(({text}) => JSON.parse(text || '{}'))
      .filter(({operationName}) => operationName === 'GetRewardsList')
      .map(({variables: {page, limit}}) => [page, limit]);
  expect(asked()).toEqual([[1, 10]]);
  fireEvent.press(screen.getAllByLabelText('More options')[0]);
  fireEvent.press(await screen.findByRole('menuitem'));
  await waitFor(
    () =>
      expect(asked()).toEqual([
        [1, 10],
        [1, 10],
      ]),
    mayTakeLong,
  );
  expect(screen.queryByText('Keep 20 prices at the recommendation')).not.toBeOnTheScreen();
  expect(showToast).not.toHaveBeenCalled();
});

test('a reward is saved by one call however often it is pressed; a failure changes nothing', async () => {
  const {next, calls} = await openHome();
  const [save] = screen.getAllByLabelText('Save');
  next({path: 'Rewards_saveOrNotInterestedReward', status: 500});
  fireEvent.press(save);
  await waitFor(() => expect(showToast).toHaveBeenCalledWith(FAILED));
  expect(save).not.toBeChecked();

  calls.length = 0;
  // The list itself follows much later on a slow line.
  next({path: 'GetRewardsList', delay: 60_000, times: 9});
  await act(async () => {
    fireEvent.press(save);
    fireEvent.press(save);
  });
  await waitFor(() => expect(screen.getAllByLabelText('Save')[0]).toBeChecked());
  expect(calls.filter(({text}) => text.includes('saveOrNotInterested'))).toHaveLength(1);
});

test('a day is told as it stands, whatever the phone adds to it', () => {
  expect(readDay('2023-07-05T18:30:00Z')).toBe('2023-07-05');
});
