import {StyleSheet} from 'react-native';
import {failureText, type RequestError} from '@/runtime/net';
import {SimpleButton} from '../buttons/SimpleButton';
import {Column} from '../layout/Row';
import {Text} from '../text/Text';
import {TextType} from '../text/textTypes';
import {Dimens} from '../theme/dimensions';

interface ListErrorProps {
  error?: RequestError | null;
  /** What is said of it, unless the network alone is to blame. */
  message?: string;
  action?: string;
  onRetry(): void;
}

/** Stands where the rows of a list would be. */
export function ListError({
  error,
  message = 'Oops! Something went wrong.',
  action = 'Retry',
  onRetry,
}: ListErrorProps) {
  return (
    <Column justify="center" align="center" style={styles.block}>
      <Text type={TextType.SUBHEAD} style={styles.message}>
        {error ? failureText(error, message) : message}
      </Text>
      <SimpleButton title={action} secondary transparent onPress={onRetry} />
    </Column>
  );
}

const styles = StyleSheet.create({
  block: {height: 300, paddingHorizontal: Dimens.Keyline12},
  message: {marginBottom: Dimens.Keyline8, textAlign: 'center'},
});
