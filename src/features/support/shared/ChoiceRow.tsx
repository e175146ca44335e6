/*
 * Draws one line of a list that can be pressed as a whole. The title takes the free width on the
 * left, and whatever the caller passes as children sits beside a grey chevron on the right. It
 * keeps no state, and a press goes straight to the caller's onPress.
 */
import {type ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {ChevronRightIcon} from '@/ui/icons';
import {PressableRow, Row} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors, OvTextColor} from '@/ui/theme';

interface ChoiceRowProps {
  title: string;
  onPress: () => void;
  /** Before the chevron. */
  children?: ReactNode;
}

/** A line that leads on. */
export const ChoiceRow = ({title, onPress, children}: ChoiceRowProps) => (
  <PressableRow justify="space-between" spacing={12} style={styles.row} onPress={onPress}>
    <Text style={styles.title}>{title}</Text>
    <Row spacing={4}>
      {children}
      <ChevronRightIcon color={OvColors.Gray3} />
    </Row>
  </PressableRow>
);

/**
 * The height is only a minimum, so a title that wraps makes the row taller instead of being cut.
 */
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
