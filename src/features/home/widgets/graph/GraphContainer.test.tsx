import {act, fireEvent, screen} from '@testing-library/react-native';
import {openMarketplace} from '@test/openMarketplace';
import {renderFeature} from '@test/renderFeature';
import {GraphContainer} from './GraphContainer';

beforeEach(() => jest.setSystemTime(new Date('2026-01-14T23:59:00')));

/** From January 2nd on. */
const days = (amounts: (number | null)[], units = amounts) =>
  amounts.map((gross_amount, index) => ({
    gross_amount,
    gross_units: units[index],
    timestamp: `2026-01-${String(index + 2).padStart(2, '0')}T00:00:00`,
  }));

async function openGraph(data: object[]) {
  const marketplace = await openMarketplace('demo');
  const body = {data: {getHomepageGraphData: {data}}};
  // At midnight it is asked again, and may know no new day yet.
  marketplace.next({path: 'Dashboard_getGraph', body, times: 2});
  renderFeature('Homepage', GraphContainer);
  await act(() => jest.advanceTimersByTimeAsync(1_000));
}

const week = (first: number, middle: number, last: number) => [
  first,
  ...Array<number>(5).fill(0),
  middle,
  ...Array<number>(5).fill(0),
  last,
];

test.each([
  [week(1_000, 0, 1_200), '₹1,200', '20%', '20% more'],
  [week(1_000, 0, 750), '₹750', '25%', '25% less'],
  [week(1_000, 0, 0), '₹0', '100%', '100% less'],
  [week(500, 100, 500), '₹600', '0%', '0% more'],
  [week(0, 0, 500), '₹500', '--', undefined],
])('%j: %s and %s', async (amounts, total, change, spoken) => {
  await openGraph(days(amounts));
  expect(screen.getByText(total)).toBeOnTheScreen();
  expect(screen.getByText(change)).toBeOnTheScreen();
  if (spoken) expect(screen.getByLabelText(spoken)).toBeOnTheScreen();
});

test('the highest line is above the highest bar', async () => {
  await openGraph(days(week(0, 0, 31_000)));
  expect(screen.getByText('40K')).toBeOnTheScreen();
});

test('the other metric has its own total and bars', async () => {
  await openGraph(days(week(1_000, 0, 1_200), week(4, 0, 3)));
  fireEvent.press(screen.getByText('Gross Units Sold'));
  expect(screen.getByText('25%')).toBeOnTheScreen();
  expect(screen.getByLabelText('Today: 3')).toBeOnTheScreen();
});

test('soon after midnight the last bar is no longer that of today', async () => {
  await openGraph(days(week(1_000, 0, 1_200)));
  expect(screen.getByLabelText('Today: 1.2K')).toBeOnTheScreen();
  await act(() => jest.advanceTimersByTimeAsync(75_000));
  expect(screen.queryByText('Today')).not.toBeOnTheScreen();
  expect(screen.getByLabelText('14: 1.2K')).toBeOnTheScreen();
});

test.each([
  ['no sales', days(week(0, 0, 0))],
  ['less than a week', days([10, 20])],
])('%s: no graph', async (_name, data) => {
  await openGraph(data);
  expect(screen.queryByText('Details')).not.toBeOnTheScreen();
});
