import type {ComponentType} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import {slopFor} from '../layout/Touchable';
import {WithPress} from '../layout/WithPress';

interface DrawingProps {
  fill?: string;
  fillSecondary?: string;
  style?: StyleProp<ViewStyle>;
  width?: number;
  height?: number;
}

interface SvgIconProps extends DrawingProps {
  /** The drawing: one of the app's own vector pictures. */
  Icon: ComponentType<DrawingProps>;
  /** Width and height at once. Without any, the drawing has its own size. */
  size?: number;
}

function Drawing({Icon, size, fill, fillSecondary, style, ...rest}: SvgIconProps) {
  const given = Object.fromEntries(Object.entries(rest).filter(([, value]) => value));
  const square = size ? {width: size, height: size} : undefined;
  return <Icon {...given} {...square} fill={fill} fillSecondary={fillSecondary} style={style} />;
}
Drawing.displayName = 'SvgIcon';

export const SvgIcon = WithPress(Drawing, ({size = 24}) => ({hitSlop: slopFor(size)}));
