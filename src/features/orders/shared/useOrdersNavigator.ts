import {type NavigationProp, useNavigation} from '@react-navigation/native';
import {type OrdersScreens} from '@/routes';

type Params = OrdersScreens;

/** The way to the other screens of the orders. */
export function useOrdersNavigator() {
  const {navigate} = useNavigation<NavigationProp<Params>>();
  return {
    goToOrderDetails: (params: Params['OrderDetails']) => navigate('OrderDetails', params),
    gotoOrdersSearch: (params: Params['OrderSearch']) => navigate('OrderSearch', params),
    goToScanner: (params: Params['TrackingIDScanner']) => navigate('TrackingIDScanner', params),
    goToTrackOrder: (params: Params['OrderTrack']) => navigate('OrderTrack', params),
    goToInvoiceDetails: (params: Params['InvoiceDetails']) => navigate('InvoiceDetails', params),
  };
}
