import {StyleSheet} from 'react-native';
import {SimpleButton} from '../buttons/SimpleButton';
import {Column} from '../layout/Row';
import {Text} from '../text/Text';
import {TextType} from '../text/textTypes';
import {Dimens} from '../theme/dimensions';

interface ListErrorProps {
  message?: string;
  action?: string;
  onRetry(): void;
}

/** Stands where the rows of a list would be. */
export function ListError({
  message = 'Oops! Something went wrong.',
  action = 'Retry',
  onRetry,
}: ListErrorProps) {
  return (
    <Column justify="center" align="center" style={styles.block}>
      <Text type={TextType.SUBHEAD} style={styles.message}>
        {message}
      </Text>
      <SimpleButton title={action} secondary transparent onPress={onRetry} />
    </Column>
  );
}

const styles = StyleSheet.create({
  block: {height: 300, paddingHorizontal: Dimens.Keyline12},
  message: {marginBottom: Dimens.Keyline8, textAlign: 'center'},
});
