import {useLoad} from '@/runtime/net';
import {Page} from '@/ui/page';
import {DetailPage} from '../shared/DetailPage';
import {type PaymentLink, usePaymentLink} from '../shared/paymentLink';
import {fetchTransactionDetail, type TransactionRecord} from './requests';
import {tracker} from './targets';
import {TransactionDetailCard} from './TransactionDetailCard';
import {TransactionDetailSummary} from './TransactionDetailSummary';

const isEmpty = (record: TransactionRecord) =>
  Object.values(record).every(value => value == null || value === '');

function Transaction({payment}: {payment: PaymentLink}) {
  const transaction = useLoad(fetchTransactionDetail, payment.query);
  const record = transaction.data?.response;
  return (
    <DetailPage title={transaction.data?.page_title ?? ''} request={transaction} tracker={tracker}>
      {record && !isEmpty(record) && (
        <Page.Scroll contentContainerStyle={{paddingHorizontal: 0}}>
          <TransactionDetailSummary data={record} />
          {record.cards?.map((card, position) => (
            <TransactionDetailCard key={position} data={card} />
          ))}
        </Page.Scroll>
      )}
    </DetailPage>
  );
}

/** One transaction that is no order item, as the server lays it out. */
export default function TransactionDetailScreen() {
  const payment = usePaymentLink();
  return <Transaction key={payment.link} payment={payment} />;
}
