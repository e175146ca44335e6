import {Children, type ComponentType, Fragment, type ReactNode, type Ref} from 'react';
import {type FlexStyle, type StyleProp, View, type ViewProps, type ViewStyle} from 'react-native';
import {sharedStyle} from '../theme/sharedStyle';
import {WithPress} from './WithPress';

export interface RowProps extends ViewProps {
  ref?: Ref<View>;
  justify?: FlexStyle['justifyContent'];
  align?: FlexStyle['alignItems'];
  /** Points between neighbouring children. */
  spacing?: number;
  /** Drawn between neighbouring children. */
  ItemSeparator?: ComponentType;
  wrap?: FlexStyle['flexWrap'];
  flex?: number;
}

const separated = (children: ReactNode, Separator: ComponentType) =>
  Children.toArray(children).map((child, index) => (
    <Fragment key={index}>
      {index > 0 && <Separator />}
      {child}
    </Fragment>
  ));

function Line({
  direction,
  justify,
  align,
  spacing,
  ItemSeparator,
  wrap,
  flex,
  style,
  children,
  ...rest
}: RowProps & {direction: 'row' | 'column'}) {
  const layout: ViewStyle = {
    flexDirection: direction,
    justifyContent: justify,
    alignItems: align,
    gap: spacing,
    flexWrap: wrap,
    flex,
  };
  return (
    <View {...rest} style={[sharedStyle(layout), style]}>
      {ItemSeparator ? separated(children, ItemSeparator) : children}
    </View>
  );
}

export function Row(props: RowProps) {
  return <Line align="center" {...props} direction="row" />;
}

export function Column(props: RowProps) {
  return <Line {...props} direction="column" />;
}

const ripples = () => ({feedback: 'ripple'}) as const;

export const PressableRow = WithPress(Row, ripples);
export const PressableColumn = WithPress(Column, ripples);

const centre: StyleProp<ViewStyle> = {flex: 1};

export function Center({style, ...rest}: RowProps) {
  return <Row justify="center" align="center" {...rest} style={[centre, style]} />;
}

export function Flex({style, ...rest}: ViewProps & {ref?: Ref<View>}) {
  return <View {...rest} style={[style, {flex: 1}]} />;
}
