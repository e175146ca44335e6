import {useState} from 'react';
import {CustomTabView} from '@/ui/tabs';
import {OrdersList} from '../list/OrdersList';
import {CurrentOrders} from './CurrentOrders';
import {tracker, tutorialSteps} from './targets';

const tabs = [
  {key: 'current_orders', title: 'CURRENT ORDERS', target: 'Order_Type_Current'},
  {key: 'upcoming_orders', title: 'UPCOMING ORDERS', target: 'Order_Type_Upcoming'},
];

/** What a warehouse does now, and what comes to it next. */
export function SmartOrderTabs({warehouseId}: {warehouseId: string}) {
  const [index, setIndex] = useState(0);
  return (
    <CustomTabView
      lazy={false}
      theme="inverted"
      tutorialStep={tutorialSteps.tabs}
      navigationState={{index, routes: tabs}}
      onIndexChange={next => {
        tracker.target(tabs[next].target).show();
        setIndex(next);
      }}
      renderScene={({route}) =>
        route.key === 'current_orders' ? (
          <CurrentOrders warehouseId={warehouseId} />
        ) : (
          <OrdersList
            path="orders/smart/upcomingOrder"
            warehouseId={warehouseId}
            onFilter={name => tracker.target(`CurrentOrders_Filters_${name}`).click()}
          />
        )
      }
    />
  );
}
