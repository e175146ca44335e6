import {StyleSheet} from 'react-native';
import {Row} from '@/ui/layout';
import {Text, type TextProps} from '@/ui/text';

interface AmountLineProps extends Pick<TextProps, 'type' | 'color' | 'fontWeight'> {
  label?: string | null;
  amount: string;
}

/** What an amount is for, and the amount at the line's end. The words make room for it. */
export const AmountLine = ({label, amount, ...text}: AmountLineProps) => (
  <Row justify="space-between" spacing={8} style={styles.line}>
    <Text {...text} style={styles.label}>
      {label}
    </Text>
    <Text {...text}>{amount}</Text>
  </Row>
);

const styles = StyleSheet.create({line: {minHeight: 40}, label: {flexShrink: 1}});
