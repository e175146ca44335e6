/*
 * Draws the closing card of a breakup: the net amount, then the tax credits that have a value.
 */
import {DottedDivider} from '@/ui/display';
import {rupees} from '@/ui/format';
import {TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {AmountLine} from '../shared/AmountLine';
import {PaymentCard} from '../shared/PaymentCard';
import {type Breakup} from './sections';

/** What reaches the bank, and what the seller can claim from the tax office. */
export function BankSettlement({
  breakup: {net_amount, input_gst_credits, income_tax_credits},
}: {
  /**
   * Asks for just the three fields it draws; a whole Breakup fits as well.
   */
  breakup: Pick<Breakup, 'net_amount' | 'input_gst_credits' | 'income_tax_credits'>;
}) {
  // Zero and missing credits drop out: with 120 and 0 one line remains. With none left the divider
  // goes too, while the net amount stays whatever it is.
  const credits = [
    {label: 'Input GST + TCS Credits', amount: input_gst_credits},
    {label: 'Income Tax Credits (TDS)', amount: income_tax_credits},
  ].filter(({amount}) => amount);
  return (
    <PaymentCard style={{marginBottom: 24}}>
      <AmountLine type={TextType.SUBHEAD} label="Bank Settlement" amount={rupees(net_amount)} />
      {credits.length > 0 && <DottedDivider />}
      {credits.map(({label, amount}) => (
        <AmountLine key={label} color={OvColors.BlackLight} label={label} amount={rupees(amount)} />
      ))}
    </PaymentCard>
  );
}
