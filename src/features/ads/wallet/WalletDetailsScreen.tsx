/*
 * Joins the wallet's balance, two lists of transactions and the drawers for adding money on one
 * page. The selected tab is the only state held here; the balance comes from useWallet, and
 * useTopUp owns the top-up and returns both the function that starts it and the drawer to render.
 * A pressed card is tracked and then opened on the screen for its kind.
 */
import {useState} from 'react';
import {useWallet, type WalletTransaction} from '@/kits/ads';
import {type AdsScreens, type ScreenProps} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {getConfigNameSpace} from '@/runtime/remote';
import {useAppNavigator} from '@/shell/navigation';
import {TitledPage} from '@/ui/page';
import {CustomTabView} from '@/ui/tabs';
import {type TransactionKind} from './requests';
import {targets, tracker} from './targets';
import {useTopUp} from './useTopUp';
import {WalletHead} from './WalletHead';
import {WalletTxnList} from './WalletTxnList';

/**
 * `type` is what the list asks the server for, and also what decides where a pressed card leads.
 */
const tabs: {key: string; title: string; type: TransactionKind}[] = [
  {key: 'TXN_HISTORY', title: 'TRANSACTION HISTORY', type: 'TOPUPS'},
  {key: 'CAMPAIGN_SPENDS', title: 'CAMPAIGN SPENDS', type: 'SPENDS'},
];

/** What pays for the ads: the balance, its sources, and every movement. */
function WalletDetailsPage({route}: ScreenProps<AdsScreens['PLAWalletDetails']>) {
  // The route may be opened without any parameters.
  const {flow, amount} = route.params ?? {};
  const [index, setIndex] = useState(0);
  const {balance} = useWallet();
  // Only the ADD_MONEY flow passes a start to the hook, and its amount may still be undefined.
  const {addMoney, drawer} = useTopUp(flow === 'ADD_MONEY' ? {amount} : undefined);
  const [, {goToPLA}] = useAppNavigator();
  // True is the default handed over with the key.
  const canAddMoney = getConfigNameSpace('PLA_1.walletDetails').getValue('addMoneyEnabled', true);

  // The transaction travels whole in the parameters, so the details screens need no request.
  const open = (txn: WalletTransaction, type: TransactionKind) => {
    if (type === 'TOPUPS') {
      tracker.target(targets.TransactionHistoryCard).click();
      goToPLA({screen: 'PLATransactionDetails', params: {txn}});
    } else {
      tracker.target(targets.CampaignSpendsCard).click();
      goToPLA({screen: 'PLACampaignSpendDetails', params: {txn}});
    }
  };
  const askForAmount = () => {
    tracker.target(targets.AddMoney).click();
    addMoney();
  };

  // `drawer` must stay in this tree, or addMoney would have nothing to show.
  return (
    <TitledPage title="Wallet">
      <WalletHead wallet={balance} onAddMoney={canAddMoney ? askForAmount : undefined} />
      <CustomTabView
        theme="secondary"
        navigationState={{index, routes: tabs}}
        onIndexChange={setIndex}
        renderScene={({route: {type}}) => (
          <WalletTxnList type={type} onCardPress={txn => open(txn, type)} />
        )}
      />
      {drawer}
    </TitledPage>
  );
}

export default withScreenTracking(WalletDetailsPage, tracker);
