import {StyleSheet} from 'react-native';
import {useAction} from '@/runtime/net';
import {Button} from '@/ui/buttons';
import {Card, StatusBadge} from '@/ui/display';
import {formatMoment, rupees} from '@/ui/format';
import {InfoIcon} from '@/ui/icons';
import {Column} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {downloadInvoice} from './requests';
import {type ServiceTxn} from './requests.types';
import {getTxnStatus} from './txnStatus';

/** One payment for a service of the marketplace. */
export function TxnCard({txn}: {txn: ServiceTxn}) {
  const {run: download, busy} = useAction(downloadInvoice);
  const status = txn.transaction_status ? getTxnStatus(txn.transaction_status) : undefined;
  return (
    <Card style={styles.card}>
      {status && (
        <Card.Header>
          <StatusBadge type={status.type}>{status.label}</StatusBadge>
        </Card.Header>
      )}
      <Card.Content justify="space-between" spacing={12}>
        <Column flex={1} align="flex-start" spacing={4}>
          {txn.service_details ? (
            <Text selectable color={OvColors.Black} fontWeight="500">
              {txn.service_details}
            </Text>
          ) : null}
          <Detail>{txn.service_name}</Detail>
          <Detail>{txn.entity_id}</Detail>
          {txn.invoice_status === 'CREATED' && (
            <Button
              variant="text"
              loading={busy}
              style={styles.invoice}
              onPress={() => void download(txn)}>
              Download Invoice
            </Button>
          )}
        </Column>
        <Column align="flex-end" spacing={4} style={styles.payment}>
          {txn.total_amount ? <Text color={OvColors.Black}>{rupees(txn.total_amount)}</Text> : null}
          <Detail>{formatMoment(txn.payment_date)}</Detail>
          <Detail>{txn.payment_instrument}</Detail>
        </Column>
      </Card.Content>
      {status?.note && (
        <Card.Footer align="flex-start" spacing={8}>
          <InfoIcon size={18} color={OvColors.Gray5} />
          <Text style={styles.note}>{status.note}</Text>
        </Card.Footer>
      )}
    </Card>
  );
}

const Detail = ({children}: {children: string | null}) =>
  children ? <Text color={OvColors.Gray5}>{children}</Text> : null;

const styles = StyleSheet.create({
  card: {gap: 8, paddingVertical: 12, backgroundColor: OvColors.White},
  invoice: {paddingHorizontal: 0},
  payment: {maxWidth: 200},
  note: {flex: 1},
});
