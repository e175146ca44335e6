import {type NavigationProp, useNavigation} from '@react-navigation/native';
import {type OrdersScreens} from '@/routes';
import {useAppNavigator} from '@/shell/navigation';

type Params = OrdersScreens;

/** The way to the other screens of the orders. */
export function useOrdersNavigator() {
  const {navigate} = useNavigation<NavigationProp<Params>>();
  const [, {goToOrders}] = useAppNavigator();
  return {
    goToOrderDetails: (params: Params['OrderDetails']) => navigate('OrderDetails', params),
    gotoOrdersSearch: (params: Params['OrderSearch']) => navigate('OrderSearch', params),
    /** It is given a function, which `navigate` would leave in the route. */
    goToScanner: (params: Params['TrackingIDScanner']) =>
      goToOrders({screen: 'TrackingIDScanner', params}),
    goToTrackOrder: (params: Params['OrderTrack']) => navigate('OrderTrack', params),
    goToInvoiceDetails: (params: Params['InvoiceDetails']) => navigate('InvoiceDetails', params),
  };
}
