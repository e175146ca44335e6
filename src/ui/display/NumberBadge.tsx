import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, type TextStyle, type ViewStyle} from 'react-native';
import {Row} from '../layout/Row';
import {Text} from '../text/Text';
import {OvColors, OvTextColor} from '../theme/colours';

interface NumberBadgeProps {
  type?: 'default' | 'warn';
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
}

/** A count in a round-ended box. */
export function NumberBadge({type = 'default', style, textStyle, children}: NumberBadgeProps) {
  return (
    <Row justify="center" style={[styles.badge, styles[type], style]}>
      <Text style={[styles.text, textStyle]}>{children}</Text>
    </Row>
  );
}

const styles = StyleSheet.create({
  badge: {
    minHeight: 20,
    borderRadius: 100,
    borderWidth: 1,
    paddingHorizontal: 8,
    paddingVertical: 1,
  },
  default: {borderColor: OvColors.Gray2},
  warn: {borderColor: OvColors.Coral, backgroundColor: OvColors.CoralLight},
  text: {fontSize: 12, lineHeight: 16, color: OvTextColor.BlackPrimary},
});
