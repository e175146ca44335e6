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
  const box = [styles.box, style];
  return scrollable ? (
    <ScrollView
      // What fits leaves the finger to what stands around it, such as a drawer that is swiped away.
      alwaysBounceVertical={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={box}>
      {children}
    </ScrollView>
  ) : (
    <View style={box}>{children}</View>
  );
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
