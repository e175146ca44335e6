import {useState} from 'react';
import {type PaymentsScreens, type ScreenProps} from '@/routes';
import {useGQLQuery} from '@/runtime/graphql';
import {Page} from '@/ui/page';
import {DetailPage} from '../shared/DetailPage';
import {type PaymentLink, usePaymentLink} from '../shared/paymentLink';
import {BreakupSections} from './BreakupSections';
import {GET_BREAKUP} from './requests';
import {tracker} from './targets';
import {TransactionSummary} from './TransactionSummary';
import {withArguments} from './withArguments';

type Params = NonNullable<PaymentsScreens['TransactionDetailOrder']>;

/** Links back to the breakup say the status itself. */
const settlementStatuses: Record<string, string> = {
  last: 'settled',
  next: 'unsettled',
  outstanding: 'unsettled',
};

interface OrderItemProps {
  payment: PaymentLink;
  params: Params;
}

function OrderItem({payment: {link, query, context, settlementType}, params}: OrderItemProps) {
  const {param: orderItemId = '', advice_id: adviceId = '', service_type: serviceType} = query;
  const shownContext = params.context || context;
  const settlementStatus = settlementStatuses[shownContext] ?? shownContext;
  // Made once: a seller who comes back from an offer finds the breakup as it was.
  const [document] = useState(() =>
    withArguments(GET_BREAKUP, {
      param: orderItemId,
      serviceType,
      settlementType,
      adviceId,
      settlementStatus,
    }),
  );
  const [{loading, data, error}, {fetch}] = useGQLQuery(document, {fetchPolicy: 'no-cache'});
  const breakup = data?.payments_getTransactionsBreakUp;
  const {startDate = '', endDate = '', source, offerId} = params;
  return (
    <DetailPage
      title={`Order Item ID : ${orderItemId}`}
      request={{loading, error, reload: fetch}}
      tracker={tracker}>
      {breakup?.actions && (
        <Page.Scroll contentContainerStyle={{paddingHorizontal: 0}}>
          <TransactionSummary
            orderItemId={orderItemId}
            settlementType={settlementType}
            breakup={breakup}
          />
          <BreakupSections
            breakup={breakup}
            offers={{
              orderItemId,
              adviceId,
              settlementType,
              settlementStatus,
              startDate,
              endDate,
              actionLink: link,
            }}
            offerId={offerId}
            isHeldOpen={Boolean(source)}
          />
        </Page.Scroll>
      )}
    </DetailPage>
  );
}

/** How the price of one order item becomes what reaches the bank. */
export default function TransactionDetailOrderScreen({
  route,
}: ScreenProps<PaymentsScreens['TransactionDetailOrder']>) {
  const payment = usePaymentLink();
  return <OrderItem key={payment.link} payment={payment} params={route.params ?? {}} />;
}
