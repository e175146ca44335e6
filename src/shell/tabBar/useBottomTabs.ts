import {CommonActions} from '@react-navigation/native';
import {useEffect, useRef, useState, useSyncExternalStore} from 'react';
import {keepPlace} from '@/platform/browserHistory';
import {registerPage} from '@/runtime/analytics';
import {useGQLQuery} from '@/runtime/graphql';
import {navigationRef} from '@/runtime/links';
import {focusedRoute, resetNavigation} from '../navigation';
import {isBarVisible} from './barState';
import {GET_BOTTOM_NAV_FROM_CONFIG} from './requests';
import {type BottomNavTab, bottomList, isMainArea, tabOf} from './tabs';

const HIGHLIGHT_DELAY = 150;

const tracker = registerPage('App', 'BOTTOM_NAVIGATION', {}, ['MIXPANEL']);

type RootState = ReturnType<typeof navigationRef.getRootState>;

/** Reads plain values only: while a feature's navigator loads, the state is a new record each time. */
const useRootState = <Value extends string | boolean | undefined>(
  read: (root: RootState) => Value,
) =>
  useSyncExternalStore(
    onChange => navigationRef.addListener('state', onChange),
    () => read(navigationRef.isReady() ? navigationRef.getRootState() : undefined),
  );

/** The tab of the area in front. It waits out the routes that a jump passes through. */
function useActiveTab(focusedName: string | undefined) {
  const [activeTab, setActiveTab] = useState('Homepage');
  useEffect(() => {
    if (!focusedName || !isMainArea(focusedName)) return;
    const timer = setTimeout(() => setActiveTab(focusedName), HIGHLIGHT_DELAY);
    return () => clearTimeout(timer);
  }, [focusedName]);
  return activeTab;
}

/** The server's tabs. A list that comes when the seller has already moved on is left for next time. */
function useTabs(activeTab: string): BottomNavTab[] {
  const [tabs, setTabs] = useState(bottomList);
  const hasMoved = useRef(false);
  const [{data}] = useGQLQuery(GET_BOTTOM_NAV_FROM_CONFIG, {stands: true});
  const list = data?.getBottomNav;

  useEffect(() => {
    if (activeTab !== 'Homepage') hasMoved.current = true;
  }, [activeTab]);

  useEffect(() => {
    const named = (list ?? []).flatMap(tab => (tab ? tabOf(tab) : []));
    if (named.length > 0 && !hasMoved.current) setTabs(named);
  }, [list]);

  return tabs;
}

function press({name, trackingData}: BottomNavTab) {
  if (trackingData?.events?.includes('click')) {
    tracker
      .target(
        `bottomNav:${trackingData.name}:click`,
        '',
        trackingData.additionalProperties ?? undefined,
      )
      .plain();
  }
  // Orders always open afresh on their first screen.
  if (name === 'Orders') {
    if (focusedRoute(navigationRef.getRootState())?.name !== name) keepPlace();
    resetNavigation({route: name});
  } else {
    navigationRef.dispatch(CommonActions.navigate(name, undefined, {pop: true}));
  }
}

export function useBottomTabs() {
  const activeTab = useActiveTab(useRootState(root => focusedRoute(root)?.name));
  const isVisible = useRootState(isBarVisible);
  const tabs = useTabs(activeTab);
  return [{tabs, activeTab, isVisible}, {press}] as const;
}
