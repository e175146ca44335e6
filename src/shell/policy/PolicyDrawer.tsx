import {StyleSheet, useWindowDimensions} from 'react-native';
import {WebView} from '@/platform/WebView';
import {Button} from '@/ui/buttons';
import {Column, Row} from '@/ui/layout';

interface PolicyDrawerProps {
  address: string;
  onAnswer: (accepts: boolean) => void;
}

/** The policy and the seller's answer to it, as content of the app's drawer. */
export function PolicyDrawer({address, onAnswer}: PolicyDrawerProps) {
  const {height} = useWindowDimensions();
  return (
    <Column style={{height: height * 0.7}}>
      <WebView source={{uri: address}} />
      <Row spacing={8} style={styles.answers}>
        <Button variant="outline" style={styles.answer} onPress={() => onAnswer(false)}>
          NOT NOW
        </Button>
        <Button style={styles.answer} onPress={() => onAnswer(true)}>
          CONTINUE
        </Button>
      </Row>
    </Column>
  );
}

const styles = StyleSheet.create({answers: {padding: 12}, answer: {flex: 1}});
