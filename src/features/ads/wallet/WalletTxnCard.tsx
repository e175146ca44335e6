import {StyleSheet} from 'react-native';
import {type WalletTransaction} from '@/kits/ads';
import {TextLoader} from '@/ui/display';
import {Column, Row, WithPress} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {Amount} from './Amount';
import {getReadableTxnDate, getTxnDate, getTxnTitle, getTxnType} from './transactions';

export const WalletTxnPlaceholder = () => (
  <Column spacing={12} aria-busy style={styles.card}>
    {[1, 2].map(line => (
      <Row key={line} justify="space-between">
        <TextLoader chars={16} />
        <TextLoader chars={10} />
      </Row>
    ))}
  </Column>
);

function Card({txn}: {txn: WalletTransaction}) {
  const {txnSplit, totalAmount, transactionDisplayId} = txn;
  // Parts of an amount may expire on different days.
  const expiry = txnSplit?.length === 1 ? txnSplit[0].expiryDate : undefined;
  return (
    <Column spacing={12} style={styles.card}>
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
    </Column>
  );
}
Card.displayName = 'WalletTxnCard';

export const WalletTxnCard = WithPress(Card);

const styles = StyleSheet.create({
  card: {
    margin: 12,
    marginBottom: 0,
    padding: 12,
    borderWidth: 1,
    borderColor: OvColors.GrayBottomBorder,
    borderRadius: 8,
    backgroundColor: OvColors.White,
  },
  title: {flexShrink: 1},
  amount: {maxWidth: '60%'},
});
