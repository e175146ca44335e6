import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {ChevronRightIcon} from '../icons/glyphs';
import {PressableRow, Row} from '../layout/Row';
import {Text} from '../text/Text';
import {OvColors, OvTextColor} from '../theme/colours';

interface LinkRowProps {
  title: string;
  accessibilityLabel?: string;
  onPress: () => void;
  /** Before the chevron. */
  children?: ReactNode;
}

/** A line that leads on. */
export const LinkRow = ({title, children, ...press}: LinkRowProps) => (
  <PressableRow justify="space-between" spacing={12} style={styles.row} {...press}>
    <Text style={styles.title}>{title}</Text>
    <Row spacing={4}>
      {children}
      <ChevronRightIcon color={OvColors.Gray3} />
    </Row>
  </PressableRow>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    padding: 12,
    borderBottomWidth: 1,
    borderBottomColor: OvColors.GrayBottomBorder,
    backgroundColor: OvColors.White,
  },
  title: {flex: 1, fontSize: 16, lineHeight: 20, color: OvTextColor.BlackPrimary},
});
