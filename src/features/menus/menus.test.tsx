import {act, screen} from '@testing-library/react-native';
import {openMarketplace} from '@test/openMarketplace';
import {renderFeature} from '@test/renderFeature';
import GrowthHome from './GrowthHome';
import More from './More';

const growthList = 'getNavigationGrowthFromConfig';
const moreList = 'getNavigationMoreFromConfig';

test('the Growth menu shows what the server lists, with the figures of the shop', async () => {
  await openMarketplace('demo');
  renderFeature('GrowthApp', GrowthHome);
  await screen.findByText('Growth Plans');
  for (const figure of [
    '₹4.3K',
    /^Previous week: ₹/,
    /^Previous week: \d/,
    'Best Sellers in: Mobile, Medicine, Lunch Box',
    'Saver Deal (19)',
    'GOOD',
    'Losing sales worth ₹12.3K',
  ]) {
    await screen.findByText(figure);
  }
});

test.each([
  ['fails', {status: 500, body: {}}],
  ['has no list', {body: {data: {menu: null}}}],
  ['has a list without items', {body: {data: {menu: {maxVisibleItems: null, items: null}}}}],
])('Logout is in reach at once when the server %s', async (_, answer) => {
  const marketplace = await openMarketplace('demo');
  marketplace.next({path: moreList, ...answer});
  renderFeature('More', More);
  await screen.findByText('Logout');
  expect(screen.queryByText('Challenges')).not.toBeOnTheScreen();
  expect(screen.getByText(/^App Version \d/)).toBeOnTheScreen();
});

test('a list that hangs is stood in for', async () => {
  const marketplace = await openMarketplace('demo');
  marketplace.next({path: moreList, delay: 35_000, times: 2});
  renderFeature('More', More);
  await act(async () => {});
  expect(screen.queryByText('Logout')).not.toBeOnTheScreen();
  await act(() => jest.advanceTimersByTimeAsync(30_000));
  screen.getByText('Logout');
  expect(screen.queryByText('Challenges')).not.toBeOnTheScreen();
});

test('a menu that was shown before comes back without a call', async () => {
  const marketplace = await openMarketplace('demo');
  const {unmount} = renderFeature('GrowthApp', GrowthHome);
  await screen.findByText('Growth Plans');
  unmount();
  marketplace.next({path: growthList, status: 500, body: {}});
  renderFeature('GrowthApp', GrowthHome);
  await screen.findByText('Growth Plans');
});
