import {type StyleProp, View, type ViewStyle} from 'react-native';
import {OvColors} from '../theme/colours';

const turns = {up: '0deg', down: '180deg', left: '-90deg', right: '90deg'};

interface TriangleProps {
  direction?: keyof typeof turns;
  color?: string;
  size?: number;
  /** What it says to those who don't see it. */
  label?: string;
  style?: StyleProp<ViewStyle>;
}

/** A small arrow: more, or less, than before. */
export const Triangle = ({
  direction = 'up',
  color = OvColors.Gray,
  size = 20,
  label,
  style,
}: TriangleProps) => (
  <View
    role={label ? 'img' : undefined}
    aria-label={label}
    style={[
      {
        width: 0,
        height: 0,
        borderLeftWidth: size / 2,
        borderRightWidth: size / 2,
        borderBottomWidth: size,
        borderLeftColor: 'transparent',
        borderRightColor: 'transparent',
        borderBottomColor: color,
        transform: [{rotate: turns[direction]}],
      },
      style,
    ]}
  />
);
