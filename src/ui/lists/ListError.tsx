import {StyleSheet} from 'react-native';
import {SimpleButton} from '../buttons/SimpleButton';
import {Column} from '../layout/Row';
import {Text} from '../text/Text';
import {TextType} from '../text/textTypes';
import {Dimens} from '../theme/dimensions';

interface ListErrorProps {
  onRetry(): void;
}

export function ListError({onRetry}: ListErrorProps) {
  return (
    <Column justify="center" align="center" style={styles.block}>
      <Text type={TextType.SUBHEAD} style={styles.message}>
        Oops! Something went wrong.
      </Text>
      <SimpleButton title="Retry" secondary transparent onPress={onRetry} />
    </Column>
  );
}

const styles = StyleSheet.create({
  block: {height: 300},
  message: {marginBottom: Dimens.Keyline8},
});
