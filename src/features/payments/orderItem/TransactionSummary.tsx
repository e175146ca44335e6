import {rupees} from '@/ui/format';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {TransactionHead} from '../shared/TransactionHead';
import {type Breakup} from './sections';
import {tracker} from './targets';

interface TransactionSummaryProps {
  orderItemId: string;
  settlementType: string;
  breakup: Breakup;
}

export const TransactionSummary = ({
  orderItemId,
  settlementType,
  breakup: {due_date, net_amount, actions},
}: TransactionSummaryProps) => (
  <TransactionHead
    title={
      <Text selectable type={TextType.SUBTITLE}>
        {orderItemId}
      </Text>
    }
    settlementType={settlementType}
    amount={rupees(net_amount)}
    actions={actions}
    tracker={tracker}>
    <Text color={OvColors.BlackLight}>Order Item ID: {orderItemId}</Text>
    {due_date ? (
      <Text selectable color={OvColors.BlackLight}>
        Due Date: {due_date}
      </Text>
    ) : null}
  </TransactionHead>
);
