import {StyleSheet} from 'react-native';
import {useAction} from '@/runtime/net';
import {Button, SimpleButton} from '@/ui/buttons';
import {Column} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {AppDimens, Dimens} from '@/ui/theme';

interface BulkActionConfirmationProps {
  message: string;
  /** While what it returns is not settled, the button is at work and takes no press. */
  onConfirm: () => unknown;
  onCancel: () => void;
}

/** Asks in a drawer before something is done to listings. */
export function BulkActionConfirmation({
  message,
  onConfirm,
  onCancel,
}: BulkActionConfirmationProps) {
  const {busy, run} = useAction(async () => onConfirm());
  return (
    <Column spacing={Dimens.Keyline8} style={styles.content}>
      <Text type={TextType.SUBTITLE} style={styles.question}>
        {message}
      </Text>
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
