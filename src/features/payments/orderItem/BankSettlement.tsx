import {DottedDivider} from '@/ui/display';
import {rupees} from '@/ui/format';
import {Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {PaymentCard} from '../shared/PaymentCard';
import {type Breakup} from './sections';

/** What reaches the bank, and what the seller can claim from the tax office. */
export function BankSettlement({
  breakup: {net_amount, input_gst_credits, income_tax_credits},
}: {
  breakup: Pick<Breakup, 'net_amount' | 'input_gst_credits' | 'income_tax_credits'>;
}) {
  const credits = [
    {label: 'Input GST + TCS Credits', amount: input_gst_credits},
    {label: 'Income Tax Credits (TDS)', amount: income_tax_credits},
  ].filter(({amount}) => amount);
  return (
    <PaymentCard style={{marginBottom: 24}}>
      <Row justify="space-between" style={{minHeight: 44}}>
        <Text type={TextType.SUBHEAD}>Bank Settlement</Text>
        <Text type={TextType.SUBHEAD}>{rupees(net_amount)}</Text>
      </Row>
      {credits.length > 0 && <DottedDivider />}
      {credits.map(({label, amount}) => (
        <Row key={label} justify="space-between" style={{minHeight: 32}}>
          <Text color={OvColors.BlackLight}>{label}</Text>
          <Text color={OvColors.BlackLight}>{rupees(amount)}</Text>
        </Row>
      ))}
    </PaymentCard>
  );
}
