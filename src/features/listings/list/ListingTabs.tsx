import {type ComponentType, type ReactNode} from 'react';
import {ListingsListTracker} from '@/kits/listings/targets';
import {useLoadOnce} from '@/runtime/net';
import {useDCSConfig} from '@/runtime/remote';
import {TabInFront} from '@/runtime/renewal';
import {CustomTabView} from '@/ui/tabs';
import {fetchListingsTabs} from './requests';

export const ALL_LISTINGS = 'ALL_LISTINGS';

/** The tabs that the server may offer, and how their choice is reported. */
const tabTargets: Readonly<Record<string, string>> = {
  [ALL_LISTINGS]: 'All_Listings',
  PRICE_RECOMMENDATION: 'Price_Recommendation',
  STOCK_RECOMMENDATION: 'Stock_Recommendation',
  MINOQ_RECOMMENDATION: 'Minoq_Recommendation',
};

/** Until the server has said which: nobody waits for that to see the listings. */
const firstTabs = [
  {key: ALL_LISTINGS, name: 'All Listings'},
  {key: 'PRICE_RECOMMENDATION', name: 'Price Recommendations'},
  {key: 'STOCK_RECOMMENDATION', name: 'Stock Recommendations'},
  {key: 'MINOQ_RECOMMENDATION', name: 'Minimum Order Quantity'},
];

interface ListingTabsProps {
  /** The pages beside the list, by their tabs' keys. One without a page here has no tab. */
  scenes: Readonly<Record<string, ComponentType>>;
  /** The key of the one in front. */
  tab: string;
  onChange: (tab: string) => void;
  /** The list of all listings. */
  children: ReactNode;
}

/** The list of active listings, with what is recommended for them in tabs beside it. */
export const ListingTabs = (props: ListingTabsProps) =>
  Object.keys(props.scenes).length > 0 ? <OfferedTabs {...props} /> : props.children;

function OfferedTabs({scenes, tab, onChange, children}: ListingTabsProps) {
  const {enableReverseAPIChanges: hidesPrices} = useDCSConfig();
  const {data} = useLoadOnce(fetchListingsTabs);
  const routes = (data ? (data.tabs ?? []) : firstTabs)
    .filter(({key}) => key === ALL_LISTINGS || (key in scenes && key in tabTargets))
    .filter(({key}) => !(hidesPrices && key === 'PRICE_RECOMMENDATION'))
    .map(({key, name}) => ({key, title: name}));
  const index = routes.findIndex(({key}) => key === tab);
  if (routes.length < 2 || index < 0) return children;

  return (
    <CustomTabView
      theme="secondary"
      navigationState={{index, routes, isScrollEnabled: true}}
      onIndexChange={position => {
        const {key} = routes[position];
        ListingsListTracker.target(tabTargets[key]).show();
        onChange(key);
      }}
      renderScene={({route: {key}}) => {
        const Scene = scenes[key];
        return <TabInFront value={key === tab}>{Scene ? <Scene /> : children}</TabInFront>;
      }}
    />
  );
}
