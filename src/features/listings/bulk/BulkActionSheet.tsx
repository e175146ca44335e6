import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {
  type BulkAction,
  BulkActionConfirmation,
  BulkActionFailureMsg,
  type BulkActionReply,
  BulkActionSuccessMsg,
  fetchBulkActions,
  type ListingRecord,
} from '@/kits/listings';
import {type RequestResult, useRequest} from '@/runtime/net';
import {useDCSConfig} from '@/runtime/remote';
import {SimpleButton} from '@/ui/buttons';
import {Loader} from '@/ui/display';
import {CheckCircle, ErrorIcon} from '@/ui/icons';
import {Column} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {AppDimens} from '@/ui/theme';

interface BulkActionSheetProps {
  action: BulkAction;
  listings: ListingRecord[];
  /** The seller has confirmed, and the call is on its way. */
  onSend: (call: Promise<unknown>) => void;
  /** "Cancel" or "Ok". */
  onEnd: () => void;
}

/** Asks before something is done to many listings, and tells what became of it. */
export function BulkActionSheet({action, listings, onSend, onEnd}: BulkActionSheetProps) {
  const [request, {submit}] = useRequest(fetchBulkActions);
  const [sent, setSent] = useState<ListingRecord[]>();

  const send = (chosen: ListingRecord[]) => {
    setSent(chosen);
    onSend(
      submit(
        chosen.map(({key}) => key),
        action.value,
      ),
    );
  };

  if (!sent) {
    return (
      <BulkActionConfirmation
        action={action}
        selectedListingsLength={listings.length}
        onConfirm={() => send(listings)}
        onCancel={onEnd}
      />
    );
  }
  const {loading, data, error} = request;
  if (loading) {
    return (
      <Column style={styles.loader}>
        <Loader />
      </Column>
    );
  }
  return (
    <Outcome
      action={action}
      count={sent.length}
      result={error || !data ? {error: error ?? {}} : {data}}
      onRetry={() => send(refusedOf(sent, data))}
      onClose={onEnd}
    />
  );
}

/** Those that the server names as refused; all where it names none. */
function refusedOf(sent: ListingRecord[], reply: BulkActionReply | null): ListingRecord[] {
  const refused = sent.filter(({key}) => reply?.failure?.includes(key));
  return refused.length > 0 ? refused : sent;
}

interface OutcomeProps {
  action: BulkAction;
  count: number;
  result: RequestResult<BulkActionReply>;
  onRetry: () => void;
  onClose: () => void;
}

function Outcome({action: {value}, count, result, onRetry, onClose}: OutcomeProps) {
  const {enableNewLoyvia} = useDCSConfig();
  const {status, success, failure} = result.data ?? {};
  const [succeeded, failed] = [success?.length ?? 0, failure?.length ?? 0];
  const hasFailed = result.error || status === 'failure' || failed > 0;
  const text = result.error
    ? 'Something went wrong!'
    : hasFailed
      ? BulkActionFailureMsg(value, succeeded, failed, enableNewLoyvia)
      : BulkActionSuccessMsg(value, count, enableNewLoyvia);
  const Icon = hasFailed ? ErrorIcon : CheckCircle;
  return (
    <Column spacing={8} style={styles.content}>
      <Text type={TextType.SUBTITLE} style={styles.text}>
        {text}
      </Text>
      <Icon size={80} viewBox={hasFailed ? '0 0 24 24' : '0 0 20 20'} style={styles.icon} />
      {hasFailed ? (
        <>
          <SimpleButton primary title="Retry" onPress={onRetry} />
          <SimpleButton secondary title="Cancel" onPress={onClose} />
        </>
      ) : (
        <SimpleButton primary title="Ok" onPress={onClose} />
      )}
    </Column>
  );
}

const styles = StyleSheet.create({
  loader: {height: 100},
  content: {paddingHorizontal: AppDimens.Padding, paddingBottom: AppDimens.Padding},
  text: {textAlign: 'center'},
  icon: {alignSelf: 'center', marginVertical: 12},
});
