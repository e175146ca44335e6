import {Fragment} from 'react';
import {StyleSheet} from 'react-native';
import {Card, ThinDivider} from '@/ui/display';
import {Row} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {CalculationField} from './CalculationField';
import {
  isFee,
  PAYMENT_TYPE_DETAILS,
  type PaymentType,
  type SettlementCommission,
} from './commission';
import {CustomRupee} from './CustomRupee';

interface CalculationLinesProps {
  paymentType: PaymentType;
  commission: SettlementCommission;
}

/** All that is added and taken away, and what is left. */
export const CalculationLines = ({
  paymentType,
  commission: {fields, settlement_value},
}: CalculationLinesProps) => (
  <Card style={styles.lines}>
    {fields?.map((line, index) => (
      <Fragment key={index}>
        {isFee(line) && <ThinDivider />}
        <CalculationField {...line} />
      </Fragment>
    ))}
    <ThinDivider />
    <Row justify="space-between" spacing={8} style={styles.total}>
      <Text fontWeight="700" style={styles.totalTitle}>
        Settlement value for {PAYMENT_TYPE_DETAILS[paymentType].title} orders
      </Text>
      <CustomRupee value={settlement_value} fontWeight="700" />
    </Row>
  </Card>
);

const styles = StyleSheet.create({
  lines: {
    borderWidth: 1,
    borderRadius: 8,
    borderColor: OvColors.GrayBottomBorder,
    backgroundColor: OvColors.Gray7,
  },
  total: {paddingVertical: 8},
  totalTitle: {flex: 1},
});
