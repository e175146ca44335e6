import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {TabProvider} from '@/shell/navigation';
import {InvoiceDetails} from './createLabel/InvoiceDetails';
import {OrderDetails} from './details/OrderDetails';
import {OrdersHome} from './home/OrdersHome';
import {OrderSearch} from './search/OrderSearch';
import {OrderTrack} from './tracking/OrderTrack';

/** Links fill these in, too: any may be missing, and some name an `orderId` instead. */
export type OrdersStackParams = {
  OrdersHome: {tab?: string} | undefined;
  OrderTrack: {trackingID?: string} | undefined;
  OrderSearch: {search_term?: string} | undefined;
  OrderDetails: {shipmentID?: string; status?: string; orderId?: string} | undefined;
  InvoiceDetails: {shipmentID?: string; orderID?: string; orderId?: string} | undefined;
};

const Stack = createNativeStackNavigator<OrdersStackParams>();

/** From an order to its label, and on to the buyer. */
export function OrdersScreen() {
  return (
    <TabProvider>
      <Stack.Navigator initialRouteName="OrdersHome" screenOptions={{headerShown: false}}>
        <Stack.Screen name="OrdersHome" component={OrdersHome} options={{title: 'Orders'}} />
        <Stack.Screen name="OrderTrack" component={OrderTrack} options={{title: 'Tracking'}} />
        <Stack.Screen
          name="OrderSearch"
          component={OrderSearch}
          options={{title: 'Search Orders'}}
        />
        <Stack.Screen name="OrderDetails" component={OrderDetails} options={{title: 'Order'}} />
        <Stack.Screen
          name="InvoiceDetails"
          component={InvoiceDetails}
          options={{title: 'Create Label'}}
        />
      </Stack.Navigator>
    </TabProvider>
  );
}
