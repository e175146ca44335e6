import {useState} from 'react';
import {usePaginationReq} from '@/runtime/net';
import {useHeld} from '@/runtime/util';
import {useAppNavigator} from '@/shell/navigation';
import {Pagination} from '@/ui/lists';
import {snackbar} from '@/ui/overlays';
import {TitledPage} from '@/ui/page';
import {type PaymentLink, readPaymentLink, usePaymentLink} from '../shared/paymentLink';
import {TRANSACTION_UNKNOWN} from '../shared/texts';
import {PaymentSummary} from './PaymentSummary';
import {fetchTransactionsListData, type PaymentTransaction, transactionList} from './requests';
import {targets, tracker} from './targets';
import {TransactionCard} from './TransactionCard';

/** What one payment is made of, one kind of transactions at a time. */
function Transactions({payment: {query, context, settlementType}}: {payment: PaymentLink}) {
  const [serviceType, setServiceType] = useState('order_item');
  const transactions = usePaginationReq(fetchTransactionsListData, transactionList);
  const [, {goToPayments}] = useAppNavigator();

  function open({action_link}: PaymentTransaction) {
    if (!action_link) return snackbar.show({text: TRANSACTION_UNKNOWN});
    tracker.target(`${targets.TRANSACTION_DETAIL}_${settlementType}_${context}`).click();
    if (readPaymentLink(action_link).query.service_type !== 'orderItem') {
      return goToPayments({screen: 'TransactionDetail', params: {actionLink: action_link}});
    }
    const {start_date: startDate = '', end_date: endDate = ''} = query;
    goToPayments({
      screen: 'TransactionDetailOrder',
      params: {actionLink: action_link, context, startDate, endDate},
    });
  }

  const summary = useHeld(transactions.request.data?.data);
  return (
    <TitledPage
      title={`${context.toUpperCase()} PAYMENT : ${settlementType.toUpperCase()}`}
      tracker={tracker}>
      {summary && (
        <PaymentSummary
          summary={summary}
          serviceType={serviceType}
          onSelect={({key, value}) => {
            tracker.target(`${targets.FILTERS}_${value}`).click();
            setServiceType(key);
          }}
        />
      )}
      <Pagination
        {...transactions}
        params={{...query, service_type: serviceType}}
        refreshOnMount
        renderItem={({item}) => (
          <TransactionCard
            transaction={item}
            serviceType={serviceType}
            onPress={() => open(item)}
          />
        )}
      />
    </TitledPage>
  );
}

export default function TransactionsListScreen() {
  const payment = usePaymentLink();
  return <Transactions key={payment.link} payment={payment} />;
}
