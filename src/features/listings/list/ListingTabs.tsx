import {type ComponentType, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {ListingsListTracker} from '@/kits/listings/targets';
import {useLoadOnce} from '@/runtime/net';
import {useDCSConfig} from '@/runtime/remote';
import {TabInFront} from '@/runtime/renewal';
import {useLastKnown} from '@/runtime/storage';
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

/** On the first visit nobody waits for the server's word to see the page that a link leads to. */
const anyTab = Object.keys(tabTargets).map(key => ({key, name: ''}));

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
  const known = useLastKnown('listing_tabs', data);
  const offered = (known ? (known.tabs ?? []) : anyTab)
    .filter(({key}) => key === ALL_LISTINGS || (key in scenes && key in tabTargets))
    .filter(({key}) => !(hidesPrices && key === 'PRICE_RECOMMENDATION'))
    .map(({key, name}) => ({key, title: name}));
  const hasList = offered.some(({key}) => key === ALL_LISTINGS);
  const routes = hasList ? offered : [{key: ALL_LISTINGS, title: ''}];
  const keys = routes.map(({key}) => key);
  const inFront = keys.includes(tab) ? tab : ALL_LISTINGS;
  const hasChoice = !!known && routes.length > 1;

  return (
    <CustomTabView
      theme="secondary"
      navigationState={{index: keys.indexOf(inFront), routes, isScrollEnabled: true}}
      // Also without tabs: the list stays the same, and where it is.
      around={bar => (hasChoice ? bar : <View style={!known && styles.room} />)}
      swipeEnabled={hasChoice}
      onIndexChange={position => {
        const {key} = routes[position];
        ListingsListTracker.target(tabTargets[key]).show();
        onChange(key);
      }}
      renderScene={({route: {key}}) => {
        const Scene = scenes[key];
        return <TabInFront value={key === inFront}>{Scene ? <Scene /> : children}</TabInFront>;
      }}
    />
  );
}

// As high as the tabs that may come.
const styles = StyleSheet.create({room: {height: 49}});
