/*
 * Draws one transaction as a pressable card, and a placeholder in the same card style for the time
 * of loading. Title, direction and dates come from the shared transaction helpers, so the card and
 * the details page derive them alike.
 */
import {StyleSheet} from 'react-native';
import {type WalletTransaction} from '@/kits/ads';
import {CardLayout, TextLoader} from '@/ui/display';
import {Column, Row, WithPress} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {Amount} from './Amount';
import {getReadableTxnDate, getTxnDate, getTxnTitle, getTxnType} from './transactions';

export const WalletTxnPlaceholder = () => (
  <CardLayout aria-busy style={styles.card}>
    {[1, 2].map(line => (
      <Row key={line} justify="space-between">
        <TextLoader chars={16} />
        <TextLoader chars={10} />
      </Row>
    ))}
  </CardLayout>
);

function Card({txn}: {txn: WalletTransaction}) {
  const {txnSplit, totalAmount, transactionDisplayId} = txn;
  // Parts of an amount may expire on different days.
  const expiry = txnSplit?.length === 1 ? txnSplit[0].expiryDate : undefined;
  // A missing total stays null, because Number(null) would turn it into 0 and look like a real
  // amount.
  return (
    <CardLayout style={styles.card}>
      <Row justify="space-between" align="flex-start" spacing={12}>
        <Text color={OvColors.Black} style={styles.title}>
          {getTxnTitle(txn)}
        </Text>
        <Column align="flex-end" style={styles.amount}>
          <Amount type={getTxnType(txn)} value={totalAmount == null ? null : Number(totalAmount)} />
          {expiry ? (
            <Text type={TextType.CAPTION} color={OvColors.red}>
              Expiry Date: {getReadableTxnDate(expiry)}
            </Text>
          ) : null}
        </Column>
      </Row>
      <Row justify="space-between" wrap="wrap" spacing={12}>
        <Text type={TextType.CAPTION}>{getReadableTxnDate(getTxnDate(txn))}</Text>
        <Text type={TextType.CAPTION}>{transactionDisplayId?.toUpperCase()}</Text>
      </Row>
    </CardLayout>
  );
}
Card.displayName = 'WalletTxnCard';

/**
 * WithPress adds the `onPress` that the list passes; Card itself takes only the transaction.
 */
export const WalletTxnCard = WithPress(Card);

/**
 * The amount's column gets at most 60% of the row, and a long title shrinks and wraps beside it.
 */
const styles = StyleSheet.create({
  card: {gap: 12, marginVertical: 6, marginHorizontal: 12},
  title: {flexShrink: 1},
  amount: {maxWidth: '60%'},
});
