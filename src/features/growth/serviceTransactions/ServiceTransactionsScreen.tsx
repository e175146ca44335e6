import {registerPage, withScreenTracking} from '@/runtime/analytics';
import {useGQLQuery} from '@/runtime/graphql';
import {List} from '@/ui/lists';
import {TitledPage} from '@/ui/page';
import {SERVICE_TXN_HISTORY} from './requests';
import {TxnCard} from './TxnCard';

/** What the seller has paid for the marketplace's services. */
function ServiceTransactions() {
  const [{data, loading, error}, {fetch}] = useGQLQuery(SERVICE_TXN_HISTORY, {
    fetchPolicy: 'no-cache',
  });
  return (
    <TitledPage
      title="Service Transactions"
      exit="menu"
      request={{data, loading, error, reload: fetch}}>
      <List
        data={data?.getServiceTxnHistory?.payment_data_list}
        renderItem={({item}) => <TxnCard txn={item} />}
      />
    </TitledPage>
  );
}

export default withScreenTracking(ServiceTransactions, registerPage('ServiceTxn', 'Home'));
