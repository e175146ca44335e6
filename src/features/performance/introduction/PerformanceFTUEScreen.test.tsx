/*
 * Tests the introduction to the tiers through the real route, with a prepared answer in place of
 * the server's benchmarks. `openIntroduction` sets up that answer and waits for the heading; the
 * tests then look at the selected tab and the texts around it.
 */
import {fireEvent, screen, within} from '@testing-library/react-native';
import {openMarketplace} from '@test/openMarketplace';
import {openRoute} from '@test/renderFeature';

async function openIntroduction(change: object = {}) {
  const marketplace = await openMarketplace('demo');
  const body = {
    current_status: 'SILVER',
    status_benchmark_data: [
      {status: 'Bronze', metric_status_benefits: null},
      {
        status: 'Silver',
        metric_status_benchmarks: [{key: 'Orders', value: ''}],
        metric_status_benefits: [
          {key: 'Paid after', value: '10 days', applicable: false},
          {key: 'First in sales', applicable: true},
          {key: 'Adviser', applicable: false},
          {key: 'Magazine'},
        ],
      },
      {status: 'Gold'},
    ],
    ...change,
  };
  // The answer is put in place before the route opens, because the screen asks for it on opening.
  // `change` replaces whole top-level fields and is not merged into the list of pages.
  marketplace.next({path: '/metrics/benchmarks', body});
  await openRoute('Performance', {screen: 'PerformanceFTUE'});
  await screen.findByText('Introducing Seller Tiering');
}

const chosenTab = () => within(screen.getByRole('tab', {selected: true}));

test("it begins with the seller's own status, and leads to the tiers", async () => {
  await openIntroduction();
  expect(chosenTab().getByText('Silver')).toBeOnTheScreen();
  expect(screen.getByText('unknown')).toBeOnTheScreen();
  expect(screen.getByText('10 days')).toBeOnTheScreen();
  // Two marks from four benefits: "Paid after" shows its value instead, and "Magazine" says
  // nothing of whether it applies.
  expect(screen.getAllByLabelText(/^(Yes|No)$/)).toHaveLength(2);

  fireEvent.press(screen.getByText('GET TO GOLD'));
  expect(await screen.findByText('Your Trending Tier')).toBeOnTheScreen();
});

test('an unknown status begins with the lowest; missing pages are left out', async () => {
  await openIntroduction({current_status: 'IRON', status_benchmark_data: [{status: 'Bronze'}]});
  expect(chosenTab().getByText('Bronze')).toBeOnTheScreen();
  expect(screen.getAllByRole('tab')).toHaveLength(1);
  expect(screen.queryByText('IRON')).not.toBeOnTheScreen();
});
