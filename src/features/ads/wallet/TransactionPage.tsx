/*
 * Lays out one transaction as a panel of labelled lines, shared by the screens for top-ups and for
 * campaign spends. The callers choose the title, the lines around the amount and the label of the
 * reference; the heading, the amount with its direction and the ID are read from the transaction
 * itself.
 */
import {StyleSheet} from 'react-native';
import {type WalletTransaction} from '@/kits/ads';
import {DottedDivider} from '@/ui/display';
import {Column} from '@/ui/layout';
import {Page, TitledPage} from '@/ui/page';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {LineItem} from '../shared/LineItem';
import {UNKNOWN} from '../shared/texts';
import {Amount} from './Amount';
import {getTxnTitle, getTxnType} from './transactions';

interface Line {
  label: string;
  value: string;
}

interface TransactionPageProps {
  title: string;
  txn: WalletTransaction;
  /** Above and below the amount. */
  first: Line;
  last: Line;
  /**
   * Only the label; the ID comes from `txn`, with UNKNOWN in its place when it is null or
   * undefined.
   */
  reference: string;
}

export const TransactionPage = ({title, txn, first, last, reference}: TransactionPageProps) => (
  <TitledPage title={title}>
    <Page.Scroll contentContainerStyle={{padding: 0}}>
      <Column spacing={12} style={styles.panel}>
        <Text type={TextType.SUBHEAD} color={OvColors.Black} fontWeight="bold">
          {getTxnTitle(txn)}
        </Text>
        <LineItem {...first} />
        <LineItem label="Amount">
          <Amount type={getTxnType(txn)} value={txn.totalAmount} />
        </LineItem>
        <LineItem {...last} />
        <DottedDivider />
        <LineItem label={reference} value={txn.transactionDisplayId ?? UNKNOWN} />
      </Column>
    </Page.Scroll>
  </TitledPage>
);

/**
 * The panel brings its own padding, since that of the scroll view is set to 0 to let the border
 * run from edge to edge.
 */
const styles = StyleSheet.create({
  panel: {
    padding: 12,
    borderBottomWidth: 1,
    borderBottomColor: OvColors.GrayBottomBorder,
    backgroundColor: OvColors.White,
  },
});
