import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Text} from 'react-native';
import {openMarketplace} from '@test/openMarketplace';
import {renderFeature} from '@test/renderFeature';
import {navigationRef} from '@/runtime/links';
import {zentiqTargets} from './growthTargets';
import {NOFSRecoList} from './stock/NOFSRecoList';
import {useInsightTypeSelection} from './useInsightTypeSelection';

/** The stock list of all products, and how many there are. */
function StockScreen() {
  const {chips} = useInsightTypeSelection('ALL', 'inventory_recommendation');
  return (
    <>
      <Text testID="count">{chips.items.at(0)?.data.count}</Text>
      <NOFSRecoList tag="ALL" tracker={zentiqTargets} />
    </>
  );
}

const count = () => screen.getByTestId('count').props.children as number;

async function openList(account = 'demo') {
  const marketplace = await openMarketplace(account);
  renderFeature('Growth', StockScreen);
  await screen.findAllByText('ACCEPT');
  const updates = () =>
    marketplace.calls
      .filter(({text}) => text.includes('"insightUpdate"'))
      .map(({text}) => (JSON.parse(text) as {variables: object}).variables);
  return {marketplace, updates};
}

test('a refusal keeps the card and says so; a card that was dealt with leaves, and counts drop', async () => {
  const {marketplace, updates} = await openList();
  const stock = count();
  marketplace.next({path: 'Metrics_insightCount', delay: 60_000, times: 9});
  const ignoreFirst = async () => {
    fireEvent.press(screen.getAllByText('IGNORE')[0]);
    fireEvent.press(await screen.findByText('SUBMIT'));
  };
  const refusal = {data: {metrics_insightUpdate: {insightUpdated: false}}};
  marketplace.next({path: 'insightUpdate', body: refusal});
  await ignoreFirst();
  await screen.findByText('Something went wrong');
  expect(count()).toBe(stock);

  await ignoreFirst();
  await waitFor(() => expect(count()).toBe(stock - 1));
  const [refused, done] = updates();
  expect(done).toEqual(refused);
  expect(done).toMatchObject({
    viewId: 'ir.insight_reject_view',
    insightMeta: {reason: 'Listing Stock Reject in Zentiq - via Mobile App'},
  });
});

test('a seller with several warehouses is asked where the stock is to lie', async () => {
  const {updates} = await openList();
  fireEvent.press(screen.getAllByText('ACCEPT')[0]);
  await waitFor(() =>
    expect(navigationRef.getCurrentRoute()?.params).toMatchObject({screen: 'UpdateStock'}),
  );
  expect(updates()).toEqual([]);
});

test('a seller with one warehouse is not asked, and all cards know it from one call', async () => {
  const {marketplace, updates} = await openList('9876543210');
  const [accept] = screen.getAllByText('ACCEPT');
  await act(async () => [1, 2].forEach(() => fireEvent.press(accept)));
  await screen.findByText('Stock updated successfully');
  expect(updates()).toHaveLength(1);
  expect(JSON.stringify(updates())).toContain('\\"location_id\\":\\"LOC1\\"');
  expect(marketplace.calls.filter(({path}) => path === '/user/location/pickup')).toHaveLength(1);
});
