import {StyleSheet} from 'react-native';
import {rupees} from '@/ui/format';
import {Column, Row} from '@/ui/layout';
import {MenuButton} from '@/ui/tabs';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type PaymentsSummary} from './requests';

interface PaymentSummaryProps {
  summary: PaymentsSummary;
  serviceType: string;
  onSelect: (entry: {key: string; value: string}) => void;
}

/** The payment's amount and day, and which of its transactions are listed. */
export function PaymentSummary({summary, serviceType, onSelect}: PaymentSummaryProps) {
  const entries = (summary.service_types ?? []).map(entry => ({...entry, label: entry.value}));
  return (
    <Row justify="space-between" wrap="wrap" spacing={8} style={styles.bar}>
      <Column style={styles.payment}>
        <Text type={TextType.SUBTITLE}>Amount: {rupees(summary.settlement_amount)}</Text>
        {summary.settlement_date_display ? <Text>{summary.settlement_date_display}</Text> : null}
      </Column>
      <MenuButton
        label="Transactions"
        value={entries.find(({key}) => key === serviceType)?.value}
        items={entries}
        onSelect={onSelect}
      />
    </Row>
  );
}

const styles = StyleSheet.create({
  // Its amount stays whole: with large letters the choice stands below it.
  payment: {flexGrow: 1},
  bar: {paddingVertical: 4, paddingHorizontal: 16, backgroundColor: OvColors.White},
});
