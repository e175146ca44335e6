import {useNavigation} from '@react-navigation/native';
import {type NativeStackNavigationProp} from '@react-navigation/native-stack';
import {useEffect} from 'react';
import {type OrdersScreens} from '@/routes';

/**
 * Stands in for the screen of one shipment when the link that opened it names none. Some links name
 * an order instead: the search finds its shipment.
 */
export function UnnamedShipment({orderId}: {orderId?: string}) {
  const navigation = useNavigation<NativeStackNavigationProp<OrdersScreens>>();
  useEffect(() => {
    // Once the stack has set up the link's screens: that would undo an earlier step.
    const leaving = setTimeout(() => {
      if (orderId) navigation.replace('OrderSearch', {search_term: orderId});
      else navigation.popTo('OrdersHome');
    });
    return () => clearTimeout(leaving);
  }, [navigation, orderId]);
  return null;
}
