import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {type ComponentProps, useState} from 'react';
import {Text} from 'react-native';
import {openMarketplace} from '@test/openMarketplace';
import {renderFeature} from '@test/renderFeature';
import {useRenewal, whileChanging} from '@/runtime/renewal';
import {ALL_LISTINGS, ListingTabs} from './ListingTabs';

type Props = Pick<ComponentProps<typeof ListingTabs>, 'scenes' | 'children'>;

function Tabs({first = ALL_LISTINGS, ...props}: Props & {first?: string}) {
  const [tab, show] = useState(first);
  return <ListingTabs {...props} tab={tab} onChange={show} />;
}

const stock = {STOCK_RECOMMENDATION: () => <Text>Stock to add</Text>};

test.each([
  ['no page stands beside the list', {}, undefined, 'All listings', false],
  ['a link names a tab that has a page', stock, 'STOCK_RECOMMENDATION', 'Stock to add', true],
  ['a link names a tab without a page', stock, 'PRICE_RECOMMENDATION', 'All listings', false],
])('when %s', async (_case, scenes, tabKey, shown, hasTabs) => {
  await openMarketplace('demo');
  renderFeature('Listings', () => (
    <Tabs scenes={scenes} first={tabKey}>
      <Text>All listings</Text>
    </Tabs>
  ));
  await screen.findByText(shown);
  expect(screen.queryAllByText('Stock Recommendations').length > 0).toBe(hasTabs);
});

test('the listings wait for no tabs', async () => {
  const marketplace = await openMarketplace('demo');
  marketplace.next({path: '/active/tabs', delay: 60_000});
  renderFeature('Listings', () => (
    <Tabs scenes={stock}>
      <Text>Lunch boxes</Text>
    </Tabs>
  ));
  await screen.findByText('Lunch boxes');
});

test('what was changed in one tab is asked for anew when the list is in front again', async () => {
  await openMarketplace('demo');
  const renew = jest.fn();
  const Listings = () => {
    useRenewal(renew);
    return null;
  };
  const add = () => void whileChanging(['listings'], async () => {});
  const scenes = {STOCK_RECOMMENDATION: () => <Text onPress={add}>Add</Text>};
  renderFeature('Listings', () => (
    <Tabs scenes={scenes}>
      <Listings />
    </Tabs>
  ));
  const open = async (tab: string) => fireEvent.press((await screen.findAllByText(tab))[0]);
  await open('Stock Recommendations');
  await open('All Listings');
  expect(renew).not.toHaveBeenCalled();
  await open('Stock Recommendations');
  await open('Add');
  await open('All Listings');
  await waitFor(() => expect(renew).toHaveBeenCalledTimes(1));
});
