import {useEffectEvent, useLayoutEffect} from 'react';
import {SearchPage, useSearchWithHistory} from '@/kits/search';
import {type OrdersScreens, type ScreenProps} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {useAppNavigator} from '@/shell/navigation';
import {ShipmentList} from '../list/ShipmentList';
import {fetchShipmentsById} from './requests';
import {searchTargets, targets, tracker} from './targets';

type Props = ScreenProps<OrdersScreens['OrderSearch']>;

/** Finds a shipment by what is printed on it, or by what the buyer knows. */
function OrderSearch({route}: Props) {
  const {search_term = ''} = route.params ?? {};
  const search = useSearchWithHistory('', 'orders_search');
  const [{finalVal}, {submit}] = search;
  const [, {goToOrders}] = useAppNavigator();

  // Also when a link brings another term to the open screen. No earlier searches flash up before it.
  const searchForParams = useEffectEvent(() => submit(search_term));
  useLayoutEffect(() => searchForParams(), [route.params]);

  const scan = () =>
    goToOrders({
      screen: 'TrackingIDScanner',
      params: {
        onScanResult(text) {
          tracker.target(targets.SCAN).success();
          submit(text);
        },
      },
    });

  return (
    <SearchPage
      search={search}
      placeholder="Enter Order ID/Item ID/Tracking ID "
      tracker={tracker}
      targets={searchTargets}
      onScan={scan}>
      <ShipmentList fetchPage={fetchShipmentsById} query={finalVal} tracker={tracker} />
    </SearchPage>
  );
}

export default withScreenTracking(OrderSearch, tracker);
