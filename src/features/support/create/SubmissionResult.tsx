import {Image, StyleSheet} from 'react-native';
import failure from '@/assets/images/support/error.png';
import success from '@/assets/images/support/success.png';
import {type RequestResult, serverWords} from '@/runtime/net';
import {Dialog} from '@/ui/overlays';
import {Text} from '@/ui/text';

interface SubmissionResultProps {
  /** The seller has not read it. */
  isOpen: boolean;
  result?: RequestResult<{referenceNumber?: string | null}>;
  onDone: () => void;
  /** Back to the form, as it was. */
  onCancel: () => void;
  onRetry: () => void;
}

/** What became of a new ticket. Only its buttons lead on. */
export function SubmissionResult({
  isOpen,
  result,
  onDone,
  onCancel,
  onRetry,
}: SubmissionResultProps) {
  const {isLost, isUnknown} = result?.error ?? {};
  const {title, picture, text, buttons} = result?.error
    ? {
        // Lost, and yet known: what was sent before has arrived.
        title: isUnknown ? 'No answer' : isLost ? 'Already sent' : 'Failed',
        picture: failure,
        text: serverWords(
          result.error,
          'Sorry we encountered an error while processing your request. Please try again',
        ),
        buttons: [
          {title: 'CANCEL', onPress: onCancel},
          {title: 'RETRY', onPress: onRetry},
        ],
      }
    : {
        title: 'Success',
        picture: success,
        text: `Your support request was submitted successfully with Incident ID ${result?.data?.referenceNumber ?? ''}`,
        buttons: [{title: 'OK', onPress: onDone}],
      };
  return (
    <Dialog visible={isOpen} style={styles.card}>
      <Dialog.Title>{title}</Dialog.Title>
      <Image source={picture} style={styles.picture} />
      <Text style={styles.words}>{text}</Text>
      <Dialog.Buttons buttons={buttons} />
    </Dialog>
  );
}

const styles = StyleSheet.create({
  card: {alignItems: 'center', width: 280, borderRadius: 10},
  picture: {width: 100, height: 100, marginVertical: 12},
  words: {textAlign: 'center'},
});
