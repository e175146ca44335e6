import {StyleSheet} from 'react-native';
import {useHasBottomTabs} from '@/runtime/remote';
import {useUserService} from '@/runtime/session';
import {TabInFront} from '@/ui/page';
import {CustomTabView, useTabs} from '@/ui/tabs';
import {fetchOrdersList, type OrdersQuery} from '../list/requests';
import {ShipmentList} from '../list/ShipmentList';
import {useOrdersNavigator} from '../shared/useOrdersNavigator';
import {orderTabs, tabNamed} from './choices';
import {targets, tracker} from './targets';

interface OrdersTabsProps {
  /** What the way here asked for; every new one takes the seller to its tab. */
  link?: {tab?: string};
  sorting: Omit<OrdersQuery, 'status'>;
  /** The orders are asked for anew, or one of them was dispatched. */
  onChange: () => void;
}

/** The seller's shipments, by how far they have come. */
export function OrdersTabs({link, sorting, onChange}: OrdersTabsProps) {
  const hasBottomTabs = useHasBottomTabs();
  const [{isHyperlocalSeller}] = useUserService();
  const {goToInvoiceDetails, goToOrderDetails, goToTrackOrder} = useOrdersNavigator();
  const [{activeTab}, {changeTab}] = useTabs(tabNamed(link?.tab), link);

  const openOrder = (shipmentID: string) => goToOrderDetails({shipmentID});
  const trackShipment = (trackingID?: string) => {
    tracker.target(targets.TRACK_SHIPMENT_BUTTON).click();
    goToTrackOrder({trackingID});
  };
  const showLabel = (shipmentID: string, orderID: string) => {
    tracker.target(targets.INVOICE_DETAILS_BUTTON).click();
    goToInvoiceDetails({shipmentID, orderID});
  };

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
        <TabInFront value={route.key === activeTab}>
          <ShipmentList
            fetchPage={fetchOrdersList}
            query={{status: route.key, ...sorting}}
            onOrdersCardPress={isHyperlocalSeller ? undefined : openOrder}
            trackShipment={trackShipment}
            showLabel={showLabel}
            onChange={onChange}
            showsTotal
          />
        </TabInFront>
      )}
      tabBarStyle={hasBottomTabs && styles.margins}
    />
  );
}

const styles = StyleSheet.create({margins: {marginHorizontal: 12}});
