import {act, fireEvent, screen} from '@testing-library/react-native';
import {RefreshControl} from 'react-native';
import {openMarketplace} from '@test/openMarketplace';
import {openRoute} from '@test/renderFeature';

const sales = {
  tier: 'gold',
  category: {
    revenue: {tier: 'gold', value: 1_234_567},
    units: {tier: 'mithril', value: 950, unit: 'pieces'},
  },
};
const overview = {
  from_date: '2024-01-05',
  end_date: '2024-02-04',
  trending_tier: 'silver',
  metrics: {
    sales,
    service_quality: {tier: 'silver', category: {rtd_breaches: {value: 0.5}, cancellations: null}},
    customer_experience: {tier: 'gold', value: 4.25, category: null},
  },
};

async function openOverview(body: object) {
  const marketplace = await openMarketplace('demo');
  marketplace.next({path: '/metrics/v2', body});
  await openRoute('Performance');
  await screen.findByText('Your Trending Tier');
  return marketplace;
}

test('the tiers of each area with their figures, and where they are going', async () => {
  await openOverview(overview);
  expect(
    screen.getByText('Based on performance between 5 Jan 2024 to 4 Feb 2024'),
  ).toBeOnTheScreen();
  for (const text of ['₹12.3L', '950 pieces', '0.5%', '4.25']) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
  expect(screen.queryByText('Seller Cancellations')).not.toBeOnTheScreen();
  const badges = screen.getAllByRole('img').map(badge => badge.props['aria-label']);
  expect(badges).toEqual(['silver tier', 'gold tier', 'gold tier', 'silver tier', 'gold tier']);
});

test.each([
  ['from_date', {from_date: null}],
  ['end_date', {end_date: undefined}],
])('without %s no period is made up; without an area the others show', async (_name, missing) => {
  await openOverview({...overview, ...missing, metrics: {sales, service_quality: null}});
  expect(screen.getByText('Based on performance between ...')).toBeOnTheScreen();
  expect(screen.getByText('Sales Tier')).toBeOnTheScreen();
  expect(screen.queryByText('Service Quality Tier')).not.toBeOnTheScreen();
});

test('a failed refresh says so, and keeps what is there', async () => {
  const {next} = await openOverview(overview);
  next({path: '/metrics/v2', status: 500});
  await act(async () => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  expect(await screen.findByText('Could not refresh.')).toBeOnTheScreen();
  expect(screen.getByText('₹12.3L')).toBeOnTheScreen();
});

test('after a failure the seller tries again', async () => {
  const {next} = await openMarketplace('demo');
  next({path: '/metrics/v2', status: 500});
  await openRoute('Performance');
  fireEvent.press(await screen.findByText('RETRY'));
  expect(await screen.findByText('Sales Tier')).toBeOnTheScreen();
});
