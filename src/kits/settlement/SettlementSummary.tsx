import {type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {ThinDivider} from '@/ui/display';
import {Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvTextColor} from '@/ui/theme';
import {deductionsOf, isCharge, type SettlementCommission} from './commission';
import {CustomRupee} from './CustomRupee';

interface AmountProps {
  title?: string | null;
  subtitle?: string;
  children: ReactNode;
}

const Amount = ({title, subtitle, children}: AmountProps) => (
  <Row justify="space-between" align="flex-start" spacing={8}>
    <View style={styles.title}>
      <Text>{title}</Text>
      {subtitle && <Text type={TextType.CAPTION}>{subtitle}</Text>}
    </View>
    {children}
  </Row>
);

/** What the sale brings in, what goes off, and what reaches the seller. */
export function SettlementSummary({commission}: {commission: SettlementCommission}) {
  const {fields, settlement_value} = commission;
  const {total, names} = deductionsOf(commission);
  return (
    <View style={styles.summary}>
      {fields?.filter(isCharge).map(({display_name, value}) => (
        <Amount key={display_name} title={display_name}>
          <CustomRupee value={value} noColor style={styles.amount} />
        </Amount>
      ))}
      {total > 0 && (
        <Amount title="Total deductions" subtitle={names}>
          <CustomRupee type="LOSS" value={total} noColor style={styles.amount} />
        </Amount>
      )}
      <ThinDivider />
      <Amount title="Settlement Value">
        <CustomRupee value={Number(settlement_value) || null} style={styles.amount} />
      </Amount>
    </View>
  );
}

const styles = StyleSheet.create({
  summary: {gap: 8, paddingVertical: 8},
  title: {flexShrink: 1, maxWidth: '75%'},
  amount: {flexShrink: 0, textAlign: 'right', fontWeight: '700', color: OvTextColor.BlackPrimary},
});
