import type {ReactNode} from 'react';
import {ScrollView, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {OvColors} from '../theme/colours';
import {Dimens} from '../theme/dimensions';
import {WithPress} from './WithPress';

interface ContainerProps {
  children?: ReactNode;
  scrollable?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A white, padded box that can scroll. */
function PaddedBox({children, scrollable = false, style}: ContainerProps) {
  const Box = scrollable ? ScrollView : View;
  return <Box style={[styles.box, style]}>{children}</Box>;
}
PaddedBox.displayName = 'Container';

export const Container = WithPress(PaddedBox, () => ({feedback: 'ripple'}));

const styles = StyleSheet.create({
  box: {
    margin: 0,
    paddingVertical: Dimens.Keyline8,
    paddingHorizontal: Dimens.Keyline12,
    backgroundColor: OvColors.White,
  },
});
