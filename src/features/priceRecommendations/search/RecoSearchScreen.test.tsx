import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {openMarketplace} from '@test/openMarketplace';
import {openRoute} from '@test/renderFeature';

test('nothing is asked before a search; then by title or SKU, and only the answer to that shows', async () => {
  const marketplace = await openMarketplace('demo');
  await openRoute('PriceRecommendations', {screen: 'RecoSearch'});
  const filters = () =>
    marketplace.calls
      .filter(({text}) => text.includes('"GetInsightList"'))
      .map(({text}) => JSON.parse(text).variables.searchFilters.filter_by as object);
  const field = screen.getByPlaceholderText('Search for Product Title / SKU ID');
  expect(filters()).toEqual([]);

  fireEvent.changeText(field, 'lunch');
  fireEvent(field, 'submitEditing');
  await screen.findByText('Steel Lunch Box (3 Tiers)');
  fireEvent.press(screen.getByText('SKU ID'));
  await screen.findByText('No items found.');

  fireEvent.changeText(field, 'LNB-1');
  expect(filters()).toHaveLength(2);
  fireEvent(field, 'submitEditing');
  await screen.findByText('Steel Lunch Box (3 Tiers)');
  const search = {filter_type: 'PARTIAL_TEXT_MATCH'};
  expect(filters()).toEqual([
    [{...search, field_name: 'title', values: ['lunch']}],
    [{...search, field_name: 'sku_id', values: ['lunch']}],
    [{...search, field_name: 'sku_id', values: ['LNB-1']}],
  ]);

  fireEvent.changeText(field, '');
  await waitFor(() => expect(screen.queryByText('Accept')).not.toBeOnTheScreen());
  screen.getByText('LNB-1');
});
