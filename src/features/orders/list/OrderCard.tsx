import {CardLayout} from '@/ui/display';
import {Touchable} from '@/ui/layout';
import {type OrderShipment} from '../shared/shipment';
import {OrderSummary} from '../summary/OrderSummary';
import {type ShipmentHost} from '../summary/useShipmentActions';

interface OrderCardProps extends ShipmentHost {
  data: OrderShipment;
  onPress?: () => void;
}

/**
 * A shipment in a list. A touch anywhere opens it; for a screen reader the whole card as one button
 * would hide the actions on it, so there the product's name is the button.
 */
export const OrderCard = ({data, onPress, ...host}: OrderCardProps) => (
  <Touchable role={undefined} accessible={false} tabIndex={-1} onPress={onPress}>
    <CardLayout>
      <OrderSummary summary shipment={data} onPress={onPress} {...host} />
    </CardLayout>
  </Touchable>
);
