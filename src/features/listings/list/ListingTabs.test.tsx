import {screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import {openMarketplace} from '@test/openMarketplace';
import {renderFeature} from '@test/renderFeature';
import {ListingTabs} from './ListingTabs';

const stock = {STOCK_RECOMMENDATION: () => <Text>Stock to add</Text>};

test.each([
  ['no page stands beside the list', {}, undefined, 'All listings', false],
  ['a link names a tab that has a page', stock, 'STOCK_RECOMMENDATION', 'Stock to add', true],
  ['a link names a tab without a page', stock, 'PRICE_RECOMMENDATION', 'All listings', false],
])('when %s', async (_case, scenes, tabKey, shown, hasTabs) => {
  await openMarketplace('demo');
  renderFeature('Listings', () => (
    <ListingTabs scenes={scenes} tabKey={tabKey}>
      <Text>All listings</Text>
    </ListingTabs>
  ));
  await screen.findByText(shown);
  expect(screen.queryAllByText('Stock Recommendations').length > 0).toBe(hasTabs);
});
