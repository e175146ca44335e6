import {FlatList} from 'react-native';
import {registerPage, withScreenTracking} from '@/runtime/analytics';
import {useGQLQuery} from '@/runtime/graphql';
import {useRoomAtEnd} from '@/ui/layout';
import {EmptyList} from '@/ui/lists';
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
      <FlatList
        data={data?.getServiceTxnHistory?.payment_data_list}
        // The server gives no id, and a service may be paid for again and again.
        keyExtractor={(_txn, index) => String(index)}
        renderItem={({item}) => <TxnCard txn={item} />}
        ListEmptyComponent={EmptyList}
        contentContainerStyle={useRoomAtEnd(undefined)}
      />
    </TitledPage>
  );
}

export const ServiceTransactionsScreen = withScreenTracking(
  ServiceTransactions,
  registerPage('ServiceTxn', 'Home'),
);
