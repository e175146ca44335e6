import {DividerComponent} from '@/ui/display';
import {rupees} from '@/ui/format';
import {Column, Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {ActionLinks} from '../shared/ActionLinks';
import {getSettlementTypeTextColor} from '../shared/amounts';
import {PaymentCard} from '../shared/PaymentCard';
import {type Breakup} from './sections';
import {targets, tracker} from './targets';

interface TransactionSummaryProps {
  orderItemId: string;
  settlementType: string;
  breakup: Pick<Breakup, 'due_date' | 'net_amount' | 'actions'>;
}

export const TransactionSummary = ({
  orderItemId,
  settlementType,
  breakup: {due_date, net_amount, actions},
}: TransactionSummaryProps) => (
  <PaymentCard>
    <Text selectable type={TextType.SUBTITLE}>
      {orderItemId}
    </Text>
    <Row justify="space-between" align="flex-start" spacing={8}>
      <Column flex={1}>
        <Text color={OvColors.BlackLight}>Order Item ID: {orderItemId}</Text>
        {due_date ? (
          <Text selectable color={OvColors.BlackLight}>
            Due Date: {due_date}
          </Text>
        ) : null}
      </Column>
      <Column align="flex-end">
        <Text color={getSettlementTypeTextColor(settlementType)}>
          {settlementType.toUpperCase()}
        </Text>
        <Text type={TextType.SUBTITLE}>{rupees(net_amount)}</Text>
      </Column>
    </Row>
    <DividerComponent />
    <ActionLinks
      actions={actions}
      onOpen={() => tracker.target(targets.VIEW_ORDER_DETAILS).click()}
    />
  </PaymentCard>
);
