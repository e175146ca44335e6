/*
 * Fills the shared transaction page for a spend, from the transaction in the route's parameters,
 * with nothing loaded here. The upper date goes through getTxnDate, while the lower one is
 * `transactionDate` as it stands; both are formatted alike.
 */
import {type AdsScreens, type ScreenProps} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {spendDetailsTracker} from './targets';
import {TransactionPage} from './TransactionPage';
import {getReadableTxnDate, getTxnDate} from './transactions';

type Props = ScreenProps<AdsScreens['PLACampaignSpendDetails']>;

const CampaignSpendDetails = ({route: {params}}: Props) => (
  <TransactionPage
    title="Campaign Spend Details"
    txn={params.txn}
    first={{label: 'Transaction Date', value: getReadableTxnDate(getTxnDate(params.txn))}}
    last={{label: 'Settlement Date', value: getReadableTxnDate(params.txn.transactionDate)}}
    reference="Settlement Reference ID"
  />
);

export default withScreenTracking(CampaignSpendDetails, spendDetailsTracker);
