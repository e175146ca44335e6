import {ShipmentCard} from '@/kits/shipmentCard';
import {type PageTracker} from '@/runtime/analytics';
import {useUserService} from '@/runtime/session';
import {useAppNavigator} from '@/shell/navigation';
import {type OrderShipment} from '../shared/shipment';
import {OrderSummary} from '../summary/OrderSummary';

interface OrderCardProps {
  data: OrderShipment;
  /** Of the screen with the list. */
  tracker: PageTracker;
}

export function OrderCard({data, tracker}: OrderCardProps) {
  const [{isHyperlocalSeller}] = useUserService();
  const [, {goToOrders}] = useAppNavigator();
  const params = {shipmentID: data.shipment_id ?? ''};
  // Of sellers who deliver in the neighbourhood, the cards lead nowhere.
  const open = isHyperlocalSeller ? undefined : () => goToOrders({screen: 'OrderDetails', params});
  return (
    <ShipmentCard onPress={open}>
      <OrderSummary summary shipment={data} onPress={open} listTracker={tracker} />
    </ShipmentCard>
  );
}
