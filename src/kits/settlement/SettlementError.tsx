import {useIsFocused} from '@react-navigation/native';
import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {SimpleButton} from '@/ui/buttons';
import {Column} from '@/ui/layout';
import {ServerError} from '@/ui/overlays';
import {Text, TextType} from '@/ui/text';

/** Once the seller has read the dialog away, the card still offers another try. */
export function SettlementError({onRetry}: {onRetry: () => void}) {
  const [isRead, setRead] = useState(false);
  const isFocused = useIsFocused();
  return (
    <>
      <ServerError visible={isFocused && !isRead} onHide={() => setRead(true)} onRetry={onRetry} />
      {isRead && (
        <Column justify="center" align="center" style={styles.message}>
          <Text type={TextType.SUBHEAD}>Oops! Something went wrong.</Text>
          <SimpleButton secondary transparent title="Retry" onPress={onRetry} />
        </Column>
      )}
    </>
  );
}

const styles = StyleSheet.create({message: {minHeight: 100}});
