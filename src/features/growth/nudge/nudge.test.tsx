import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {moment} from '@test/moment';
import {openMarketplace} from '@test/openMarketplace';
import {goTo, renderFeature} from '@test/renderFeature';
import {asyncStore} from '@/platform/asyncStore';
import {type GrowthPlansScreens} from '@/routes';
import {navigationRef} from '@/runtime/links';
import {Nudge} from './Nudge';

const KEY = 'gt_monetisation_nudge';
const DAY = 24 * 60 * 60 * 1000;

async function openNudge({stored, nudge}: {stored?: string; nudge?: object} = {}) {
  await asyncStore.removeItem(KEY);
  if (stored) await asyncStore.setItem(KEY, stored);
  const marketplace = await openMarketplace('demo');
  if (nudge) {
    const body = {data: {metrics_monetisationPlansNudge: nudge}};
    marketplace.next({path: 'getNudgeData', body});
  }
  renderFeature('Growth', Nudge, undefined, ['GrowthPlans', 'Notifications']);
  const dismissed = () =>
    marketplace.calls
      .filter(({text}) => text.includes('"getNudgeData"'))
      .map(({text}) => (JSON.parse(text) as {variables: object}).variables);
  return {marketplace, dismissed};
}

const page = () =>
  navigationRef.getCurrentRoute() as {name: string; params?: GrowthPlansScreens['PlansPage']};

test('an offer leads to its plans, whatever their names hold', async () => {
  const nudge = {
    __typename: 'TofuNudge',
    nudgeId: 'n1',
    nudgeType: 'TOFU_NUDGE',
    header: 'Grow',
    description: null,
    image_url: null,
    redirectionCta: 'Look',
    redirectionCategory: 'ADS & MORE',
    redirectionPlanType: 'A+#1',
  };
  await openNudge({nudge});
  fireEvent.press(await screen.findByText('Look'));
  await waitFor(() => expect(page().name).toBe('PlansPage'));
  expect(page().params).toMatchObject({category: 'ADS & MORE', plan_type: 'A+#1'});
});

test('a payment that could not be begun says so, and can be tried again', async () => {
  const stored = JSON.stringify({'growth-plans': Date.now() - 6 * DAY});
  const {marketplace} = await openNudge({stored});
  const noLink = {data: {metrics_monetisationCreatePaymentLink: null}};
  marketplace.next({path: 'Metrics_monetisationCreatePaymentLink', body: noLink});
  fireEvent.press(await screen.findByText('Complete Payment'));
  await screen.findByText('Something went wrong');
  // Only a link was asked for.
  marketplace.next({path: 'Metrics_monetisationCreatePaymentLink', lose: 'answer'});
  fireEvent.press(screen.getByText('Complete Payment'));
  await screen.findByText('No connection. Please check your network and try again.');
  fireEvent.press(screen.getByText('Complete Payment'));
  await waitFor(() => expect(page().name).toBe('PlansPage'));
});

test('a payment that is begun late leads nobody away from another page', async () => {
  const {marketplace} = await openNudge({
    stored: JSON.stringify({'growth-plans': Date.now() - 6 * DAY}),
  });
  const answered = moment();
  const path = 'Metrics_monetisationCreatePaymentLink';
  marketplace.next({path, after: answered.comes});
  fireEvent.press(await screen.findByText('Complete Payment'));
  await waitFor(() => expect(marketplace.calls.some(({text}) => text.includes(path))).toBe(true));
  await goTo('Notifications', {screen: 'Settings'});
  await act(async () => answered.come());
  await act(() => jest.advanceTimersByTimeAsync(300));
  expect(page().name).toBe('Settings');
});

test.each([
  ['nothing was put off', undefined, []],
  ['the record can’t be read', '{broken', []],
  [
    'some was put off a week ago, and some later',
    JSON.stringify({sellerId: 'S', old: Date.now() - 7 * DAY, 'growth-plans': Date.now() - DAY}),
    ['growth-plans'],
  ],
])('%s', async (_case, stored, dismissedNudges) => {
  const {dismissed} = await openNudge({stored});
  fireEvent.press(await screen.findByText('Remind me later'));
  expect(screen.queryByText('Remind me later')).not.toBeOnTheScreen();
  expect(dismissed()).toEqual([{context: 'new_zt', dismissedNudges}]);
  // The next start asks for another one.
  screen.unmount();
  await waitFor(async () =>
    expect(Object.keys(JSON.parse((await asyncStore.getItem(KEY)) ?? '{}') as object)).toHaveLength(
      dismissedNudges.length + 2,
    ),
  );
});
