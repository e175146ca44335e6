import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import dayjs from 'dayjs';
import {openMarketplace} from '@test/openMarketplace';
import {renderFeature} from '@test/renderFeature';
import {watchAppState} from '@test/watchAppState';
import {getThisWeekDateRange, WeeklyReport} from './WeeklyReport';

test.each([
  ['2026-12-17', '13 Dec - 17 Dec 2026'],
  ['2026-12-20', '20 Dec 2026'],
])('on %s the week is %s', (today, range) => {
  expect(getThisWeekDateRange(dayjs(today))).toBe(range);
});

test('a report that failed can be asked for again, and may have no figures', async () => {
  const marketplace = await openMarketplace('demo');
  marketplace.next({path: 'Metrics_ztJbp', status: 400});
  marketplace.next({path: 'Metrics_ztJbp', body: {data: {metrics_ztJbp: {cards: null}}}});
  renderFeature('Growth', WeeklyReport);
  fireEvent.press(await screen.findByText('RETRY'));
  await waitFor(() => expect(screen.queryByText('RETRY')).not.toBeOnTheScreen());
  await screen.findByLabelText('Expand Collapse Icon');
});

test('whoever comes back to it on another day reads of that day', async () => {
  const goTo = watchAppState();
  const marketplace = await openMarketplace('demo');
  jest.setSystemTime(dayjs('2026-12-23').valueOf());
  renderFeature('Growth', WeeklyReport);
  await screen.findByText(/20 Dec - 23 Dec 2026/);
  await goTo('background');
  jest.setSystemTime(dayjs('2026-12-24').valueOf());
  await goTo('active');
  await screen.findByText(/20 Dec - 24 Dec 2026/);
  expect(marketplace.calls.filter(({text}) => text.includes('Metrics_ztJbp'))).toHaveLength(2);
});
