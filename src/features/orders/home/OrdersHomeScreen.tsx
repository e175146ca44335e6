import {useEffect, useRef, useState} from 'react';
import {StyleSheet} from 'react-native';
import {SelectionRecommendationCard} from '@/kits/selectionCard';
import {CardRenderer} from '@/kits/serverTiles';
import {type OrdersScreens, returns, type ScreenProps} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {useHasBottomTabs} from '@/runtime/remote';
import {useUserService} from '@/runtime/session';
import {TabProvider, useAppNavigator, useTabContext} from '@/shell/navigation';
import {screenOf} from '@/shell/screens';
import {Row} from '@/ui/layout';
import {TitledPage} from '@/ui/page';
import {SearchBarDummy} from '@/ui/tabs';
import {sortingBy} from './choices';
import {ManifestButton, SortMenu} from './HomeActions';
import {orderTabList} from './orderTabList';
import {OrdersTabs} from './OrdersTabs';
import {targets, tracker} from './targets';
import {useManifest} from './useManifest';

/** The returns' own first screen, without a route: it knows that it is a part here. */
const Returns = screenOf(returns.screens.ReturnsHome.load);

/** Reports each view of the area when it is first seen. */
function useViewEvents() {
  const {activeView} = useTabContext();
  const seen = useRef(new Set<string>());
  useEffect(() => {
    if (!activeView || seen.current.has(activeView)) return;
    seen.current.add(activeView);
    tracker.target(`orders:${activeView}:load`).plain();
  }, [activeView]);
}

/** Every link here brings its own order, and finds the orders in front rather than the returns. */
function useSortChoice(link: Props['route']['params']) {
  const {setActiveView} = useTabContext();
  const [answered, setAnswered] = useState(link);
  const [choice, choose] = useState(sortingBy(link?.sort_by));
  if (answered !== link) {
    setAnswered(link);
    choose(sortingBy(link?.sort_by));
  }
  useEffect(() => {
    if (link) setActiveView('orders');
  }, [link, setActiveView]);
  return [choice, choose] as const;
}

type Props = ScreenProps<OrdersScreens['OrdersHome']>;

function Home({route}: Props) {
  const hasBottomTabs = useHasBottomTabs();
  const [{isHyperlocalSeller}] = useUserService();
  const {activeView} = useTabContext();
  const [, {goToAttributeInsights, goToOrders}] = useAppNavigator();
  const [{busy}, {openManifest}] = useManifest();
  const link = route.params;
  const [sortChoice, setSortChoice] = useSortChoice(link);
  useViewEvents();

  const search = (
    <SearchBarDummy
      placeholder="Enter Order ID/Item ID/Tracking ID"
      onPress={() => {
        tracker.target(targets.SEARCH).click();
        goToOrders({screen: 'OrderSearch', params: {search_term: ''}});
      }}
      style={hasBottomTabs && styles.search}
    />
  );
  // Sellers who deliver in the neighbourhood have none.
  const manifest = !isHyperlocalSeller && <ManifestButton busy={busy} onPress={openManifest} />;
  const sort = <SortMenu inForce={sortChoice} onSelect={setSortChoice} />;

  return (
    <TitledPage
      title="Orders"
      exit="menu"
      tracker={tracker}
      actions={
        <>
          {manifest}
          {sort}
        </>
      }>
      {hasBottomTabs && <CardRenderer cardData={orderTabList} containerStyle={styles.strip} />}
      {hasBottomTabs && activeView === 'returns' ? (
        <Returns />
      ) : (
        <>
          {hasBottomTabs ? (
            <Row>
              {search}
              {manifest}
              {sort}
            </Row>
          ) : (
            search
          )}
          {!hasBottomTabs && !isHyperlocalSeller && (
            <SelectionRecommendationCard
              onPress={() => goToAttributeInsights({source: 'orders', tab: 'msku_recommendation'})}
            />
          )}
          <OrdersTabs link={link} sorting={sortChoice.sorting} />
        </>
      )}
    </TitledPage>
  );
}

export default withScreenTracking(function OrdersHome(props: Props) {
  return (
    <TabProvider>
      <Home {...props} />
    </TabProvider>
  );
}, tracker);

const styles = StyleSheet.create({
  strip: {marginVertical: 0},
  search: {flex: 1, paddingRight: 0},
});
