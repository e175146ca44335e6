import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {type ComponentProps, useEffect, useState} from 'react';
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
  ['a link names a tab that is not there', stock, 'PRICE_RECOMMENDATION', 'All listings', true],
])('when %s', async (_case, scenes, tabKey, shown, hasTabs) => {
  await openMarketplace('demo');
  renderFeature('Listings', () => (
    <Tabs scenes={scenes} first={tabKey}>
      <Text>All listings</Text>
    </Tabs>
  ));
  await screen.findByText(shown);
  await waitFor(() => expect(screen.queryAllByRole('tab').length > 1).toBe(hasTabs));
});

test('the list waits for no tabs and stays when they come; the next visit begins with them', async () => {
  const marketplace = await openMarketplace('demo');
  const open = jest.fn();
  const Listings = () => {
    useEffect(() => open(), []);
    return <Text>Lunch boxes</Text>;
  };
  const visit = async (...offered: string[]) => {
    const tabs = offered.map(key => ({key, name: key}));
    marketplace.next({path: '/active/tabs', delay: 9000, body: {tabs}});
    renderFeature('Listings', () => (
      <Tabs scenes={stock}>
        <Listings />
      </Tabs>
    ));
    await screen.findByText('Lunch boxes');
    const atFirst = screen.queryAllByRole('tab').length;
    await act(() => jest.advanceTimersByTimeAsync(10_000));
    const inTheEnd = screen.queryAllByRole('tab').length;
    screen.unmount();
    return [atFirst, inTheEnd];
  };
  expect(await visit(ALL_LISTINGS)).toEqual([0, 0]);
  expect(await visit(ALL_LISTINGS, 'STOCK_RECOMMENDATION')).toEqual([0, 2]);
  expect(await visit(ALL_LISTINGS)).toEqual([2, 0]);
  expect(open).toHaveBeenCalledTimes(3);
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
