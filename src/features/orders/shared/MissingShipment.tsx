import {useAppNavigator} from '@/shell/navigation';
import {Button} from '@/ui/buttons';
import {StateMessage} from '@/ui/display';

/** For links to a shipment that nobody knows. */
export function MissingShipment() {
  const [, {goToOrders}] = useAppNavigator();
  return (
    <StateMessage title="There is no such order.">
      <Button variant="outline" onPress={() => goToOrders({screen: 'OrdersHome'})}>
        VIEW ORDERS
      </Button>
    </StateMessage>
  );
}
