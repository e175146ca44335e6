import {type ViewProps} from 'react-native';
import {CardLayout} from '@/ui/display';
import {Touchable} from '@/ui/layout';

interface ShipmentCardProps extends ViewProps {
  /** Opens the shipment. */
  onPress?: () => void;
}

/**
 * A shipment in a list. A touch anywhere opens it; for a screen reader the whole card as one button
 * would hide what is on it, so there the product's name is the button.
 */
export const ShipmentCard = ({onPress, ...rest}: ShipmentCardProps) => (
  <Touchable role={undefined} accessible={false} tabIndex={-1} onPress={onPress}>
    <CardLayout {...rest} />
  </Touchable>
);
