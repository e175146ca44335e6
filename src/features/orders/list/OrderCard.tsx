import {ShipmentCard} from '@/kits/shipmentCard';
import {type OrderShipment} from '../shared/shipment';
import {OrderSummary} from '../summary/OrderSummary';
import {type ShipmentHost} from '../summary/useShipmentActions';

interface OrderCardProps extends ShipmentHost {
  data: OrderShipment;
  onPress?: () => void;
}

export const OrderCard = ({data, onPress, ...host}: OrderCardProps) => (
  <ShipmentCard onPress={onPress}>
    <OrderSummary summary shipment={data} onPress={onPress} {...host} />
  </ShipmentCard>
);
