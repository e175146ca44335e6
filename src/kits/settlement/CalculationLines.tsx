import {Fragment, type ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {Card, Expandable, ThinDivider} from '@/ui/display';
import {Chevron} from '@/ui/icons';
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

interface CalculationPanelProps {
  expanded: boolean;
  onExpand: () => void;
  /** What the header says while the panel is closed, and while it is open. */
  expandTitle?: string;
  collapsedTitle?: string;
  children: ReactNode;
}

/** A calculation under a header that opens and closes it. */
export const CalculationPanel = ({
  expanded,
  onExpand,
  expandTitle = 'DETAILED CALCULATION',
  collapsedTitle = expandTitle,
  children,
}: CalculationPanelProps) => (
  <Expandable shouldExpand={expanded} onExpand={onExpand}>
    <Expandable.Header>
      <Row style={styles.header}>
        <Chevron isOpen={expanded} color={OvColors.Blue} />
        <Text color={OvColors.Blue} fontWeight="700">
          {expanded ? collapsedTitle : expandTitle}
        </Text>
      </Row>
    </Expandable.Header>
    <Expandable.Body>{children}</Expandable.Body>
  </Expandable>
);

interface CalculationLinesProps {
  paymentType: PaymentType;
  commission: SettlementCommission;
}

/** A settlement line by line. */
export const DetailedCalculationPanel = ({
  paymentType,
  commission,
  ...panel
}: CalculationLinesProps & Omit<CalculationPanelProps, 'children'>) => (
  <CalculationPanel {...panel}>
    <CalculationLines paymentType={paymentType} commission={commission} />
  </CalculationPanel>
);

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
  header: {minHeight: 44},
  lines: {
    borderWidth: 1,
    borderRadius: 8,
    borderColor: OvColors.GrayBottomBorder,
    backgroundColor: OvColors.Gray7,
  },
  total: {paddingVertical: 8},
  totalTitle: {flex: 1},
});
