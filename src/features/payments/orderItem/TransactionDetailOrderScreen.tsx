import {useState} from 'react';
import {type PaymentsScreens, type ScreenProps} from '@/routes';
import {useGQLQuery} from '@/runtime/graphql';
import {rupees} from '@/ui/format';
import {Page} from '@/ui/page';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {DetailPage} from '../shared/DetailPage';
import {type PaymentLink, usePaymentLink} from '../shared/paymentLink';
import {TransactionHead} from '../shared/TransactionHead';
import {BreakupSections} from './BreakupSections';
import {GET_BREAKUP} from './requests';
import {tracker} from './targets';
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
          <TransactionHead
            title={
              <Text selectable type={TextType.SUBTITLE}>
                {orderItemId}
              </Text>
            }
            settlementType={settlementType}
            amount={rupees(breakup.net_amount)}
            actions={breakup.actions}
            tracker={tracker}>
            <Text color={OvColors.BlackLight}>Order Item ID: {orderItemId}</Text>
            {breakup.due_date ? (
              <Text selectable color={OvColors.BlackLight}>
                Due Date: {breakup.due_date}
              </Text>
            ) : null}
          </TransactionHead>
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
