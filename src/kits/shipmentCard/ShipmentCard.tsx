import {type ViewProps} from 'react-native';
import {CardLayout} from '@/ui/display';
import {TouchArea} from '@/ui/layout';

interface ShipmentCardProps extends ViewProps {
  /** Opens the shipment. */
  onPress?: () => void;
}

/** A shipment in a list. A touch anywhere opens it, as does the product's name. */
export const ShipmentCard = ({onPress, ...rest}: ShipmentCardProps) => (
  <TouchArea onPress={onPress}>
    <CardLayout {...rest} />
  </TouchArea>
);
