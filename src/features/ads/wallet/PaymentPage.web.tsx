import {StyleSheet} from 'react-native';
import {openURL} from '@/runtime/links';
import {Button} from '@/ui/buttons';
import {Column} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {type PaymentPageProps} from './PaymentPage';

/** Banks let no other page frame theirs, and browsers open a tab only at a press. */
export const PaymentPage = ({url}: PaymentPageProps) => (
  <Column justify="center" align="center" spacing={16} style={styles.page}>
    <Text type={TextType.SUBHEAD} role="heading" style={styles.text}>
      Your bank’s page opens in another tab
    </Text>
    <Text style={styles.text}>Come back here once you have paid.</Text>
    <Button onPress={() => openURL(url)}>GO TO THE BANK</Button>
  </Column>
);

const styles = StyleSheet.create({page: {flex: 1, padding: 24}, text: {textAlign: 'center'}});
