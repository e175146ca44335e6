import {type WalletTransaction} from '@/kits/ads';
import {usePaginationReq} from '@/runtime/net';
import {Pagination} from '@/ui/lists';
import {fetchWalletTransactions, type TransactionKind, walletTransactions} from './requests';
import {TransactionCard, TransactionPlaceholder} from './TransactionCard';

interface WalletTxnListProps {
  type: TransactionKind;
  onCardPress: (txn: WalletTransaction) => void;
}

const Placeholders = () => (
  <>
    <TransactionPlaceholder />
    <TransactionPlaceholder />
    <TransactionPlaceholder />
  </>
);

export function WalletTxnList({type, onCardPress}: WalletTxnListProps) {
  const transactions = usePaginationReq(fetchWalletTransactions, walletTransactions);
  return (
    <Pagination
      {...transactions}
      params={{type}}
      refreshOnMount
      LoaderComponent={Placeholders}
      showsVerticalScrollIndicator={false}
      onEndReachedThreshold={1}
      renderItem={({item}) => <TransactionCard txn={item} onPress={() => onCardPress(item)} />}
    />
  );
}
