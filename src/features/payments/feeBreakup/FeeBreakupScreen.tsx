/*
 * Shows the breakup of a transaction's fees or taxes, as the payment link asks. The link's query
 * feeds the request and also picks the title and the component that draws the reply.
 */
import {registerPage} from '@/runtime/analytics';
import {useLoad} from '@/runtime/net';
import {Page} from '@/ui/page';
import {DetailPage} from '../shared/DetailPage';
import {type PaymentLink, usePaymentLink} from '../shared/paymentLink';
import {MpFeeBreakup} from './MpFeeBreakup';
import {fetchFeeBreakup} from './requests';
import {TaxFeeBreakup} from './TaxFeeBreakup';

const tracker = registerPage('Payments', 'FeeBreakup');

function Fees({payment: {query}}: {payment: PaymentLink}) {
  const fees = useLoad(fetchFeeBreakup, query);
  // Any other fee_key, or a missing one, falls to the marketplace fees.
  const isTax = query.fee_key === 'tax';
  const Breakup = isTax ? TaxFeeBreakup : MpFeeBreakup;
  const title = isTax ? 'Taxes' : 'Marketplace Fees';
  return (
    <DetailPage
      title={title}
      waitingTitle={title}
      request={fees}
      errorText={fees.error?.message || undefined}
      tracker={tracker}>
      {fees.data && (
        <Page.Scroll>
          <Breakup data={fees.data.response ?? {}} />
        </Page.Scroll>
      )}
    </DetailPage>
  );
}

/** The fees of a transaction one by one, or the taxes on them. */
export default function FeeBreakupScreen() {
  const payment = usePaymentLink();
  // Keyed by the link, so another link mounts Fees anew and no state of the earlier payment
  // carries over.
  return <Fees key={payment.link} payment={payment} />;
}
