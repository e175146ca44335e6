import {StyleSheet} from 'react-native';
import {useAction} from '@/runtime/net';
import {useDCSConfig} from '@/runtime/remote';
import {Button, SimpleButton} from '@/ui/buttons';
import {Column} from '@/ui/layout';
import {OverlayTitle} from '@/ui/overlays';
import {TextType} from '@/ui/text';
import {AppDimens, Dimens} from '@/ui/theme';
import {type BulkAction, BulkActionConfirmationMsg} from './actions';

type Question = {message: string} | {action: BulkAction; selectedListingsLength?: number};

type BulkActionConfirmationProps = Question & {
  /** While what it returns is not settled, the button is at work and takes no press. */
  onConfirm: () => unknown;
  onCancel: () => void;
};

/** Asks in a drawer before something is done to listings. */
export function BulkActionConfirmation({
  onConfirm,
  onCancel,
  ...question
}: BulkActionConfirmationProps) {
  const {enableNewLoyvia} = useDCSConfig();
  const {busy, run} = useAction(async () => onConfirm());
  const message =
    'message' in question
      ? question.message
      : BulkActionConfirmationMsg(
          question.action.value,
          question.selectedListingsLength ?? 0,
          enableNewLoyvia,
        );
  return (
    <Column spacing={Dimens.Keyline8} style={styles.content}>
      <OverlayTitle type={TextType.SUBTITLE} style={styles.question}>
        {message}
      </OverlayTitle>
      <Button loading={busy} style={styles.confirm} onPress={run}>
        Confirm
      </Button>
      <SimpleButton secondary title="Cancel" onPress={onCancel} />
    </Column>
  );
}

const styles = StyleSheet.create({
  content: {paddingHorizontal: AppDimens.Padding, paddingBottom: AppDimens.Padding},
  question: {marginBottom: 40, textAlign: 'center'},
  confirm: {paddingVertical: 12},
});
