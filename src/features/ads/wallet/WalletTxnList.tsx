/*
 * Pages through the transactions of one kind: usePaginationReq supplies the loading state and the
 * data, and Pagination draws them and gets `type` as the request's parameter.
 */
import {type WalletTransaction} from '@/kits/ads';
import {usePaginationReq} from '@/runtime/net';
import {Pagination} from '@/ui/lists';
import {fetchWalletTransactions, joinTransactions, type TransactionKind} from './requests';
import {WalletTxnCard, WalletTxnPlaceholder} from './WalletTxnCard';

interface WalletTxnListProps {
  type: TransactionKind;
  onCardPress: (txn: WalletTransaction) => void;
}

/**
 * A component rather than an element, as LoaderComponent is given the function itself.
 */
const Placeholders = () => (
  <>
    <WalletTxnPlaceholder />
    <WalletTxnPlaceholder />
    <WalletTxnPlaceholder />
  </>
);

export function WalletTxnList({type, onCardPress}: WalletTxnListProps) {
  // Each mounted list has its own paging state, and joinTransactions is what combines the pages.
  const transactions = usePaginationReq(fetchWalletTransactions, {concatenator: joinTransactions});
  return (
    <Pagination
      {...transactions}
      params={{type}}
      refreshOnMount
      LoaderComponent={Placeholders}
      retryText="RETRY"
      showsVerticalScrollIndicator={false}
      onEndReachedThreshold={1}
      renderItem={({item}) => <WalletTxnCard txn={item} onPress={() => onCardPress(item)} />}
    />
  );
}
