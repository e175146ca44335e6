/*
 * Fills the shared transaction page from the transaction in the route's parameters, so the opener
 * must pass it whole. The campaign's ID stands above the amount and the date below it, each turned
 * into text here.
 */
import {type AdsScreens, type ScreenProps} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {topUpDetailsTracker} from './targets';
import {TransactionPage} from './TransactionPage';
import {getCampaignID, getReadableTxnDate} from './transactions';

type Props = ScreenProps<AdsScreens['PLATransactionDetails']>;

const TransactionDetails = ({route: {params}}: Props) => (
  <TransactionPage
    title="Transaction Details"
    txn={params.txn}
    first={{label: 'CID', value: getCampaignID(params.txn)}}
    last={{label: 'Transaction Date', value: getReadableTxnDate(params.txn.transactionDate)}}
    reference="Reference ID"
  />
);

export default withScreenTracking(TransactionDetails, topUpDetailsTracker);
