import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Text} from '../text/Text';
import {TextType} from '../text/textTypes';
import {OvColors} from '../theme/colours';

interface SampleProps {
  /** What is shown, and in which state. */
  title: string;
  /** Side by side, on further lines where they don't fit. */
  inRow?: boolean;
  children: ReactNode;
}

export const Sample = ({title, inRow = false, children}: SampleProps) => (
  <View style={styles.sample}>
    <Text type={TextType.CAPTION} color={OvColors.BlackLight} style={styles.title}>
      {title}
    </Text>
    <View style={inRow ? styles.row : styles.column}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  sample: {padding: 12, backgroundColor: OvColors.White},
  title: {marginBottom: 8},
  column: {gap: 8},
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12},
});
