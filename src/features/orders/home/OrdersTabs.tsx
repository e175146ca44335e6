import {StyleSheet} from 'react-native';
import {useHasBottomTabs} from '@/runtime/remote';
import {CustomTabView, useTabs} from '@/ui/tabs';
import {fetchOrdersList, type OrdersQuery} from '../list/requests';
import {ShipmentList} from '../list/ShipmentList';
import {orderTabs, tabNamed} from './choices';
import {tracker} from './targets';

interface OrdersTabsProps {
  /** What the way here asked for; every new one takes the seller to its tab. */
  link?: {tab?: string};
  sorting: Omit<OrdersQuery, 'status'>;
}

/** The seller's shipments, by how far they have come. */
export function OrdersTabs({link, sorting}: OrdersTabsProps) {
  const hasBottomTabs = useHasBottomTabs();
  const [{activeTab}, {changeTab}] = useTabs(tabNamed(link?.tab), link);

  return (
    <CustomTabView
      theme="secondary"
      navigationState={{
        index: orderTabs.findIndex(({key}) => key === activeTab),
        routes: orderTabs,
        isScrollEnabled: true,
      }}
      onIndexChange={index => changeTab(orderTabs[index].key)}
      renderScene={({route}) => (
        <ShipmentList
          fetchPage={fetchOrdersList}
          query={{status: route.key, ...sorting}}
          tracker={tracker}
          showsTotal
        />
      )}
      tabBarStyle={hasBottomTabs && styles.margins}
    />
  );
}

const styles = StyleSheet.create({margins: {marginHorizontal: 12}});
