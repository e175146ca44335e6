import {StyleSheet} from 'react-native';
import {DottedDivider} from '@/ui/display';
import {ErrorIcon} from '@/ui/icons';
import {Flex, Row} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';

interface OrderMessagesProps {
  messages: {text?: string | null; isWarning: boolean}[];
}

/** What the seller should know about a shipment. */
export const OrderMessages = ({messages}: OrderMessagesProps) =>
  messages.length === 0 ? null : (
    <>
      <DottedDivider style={styles.divider} />
      {messages.map(({text, isWarning}, index) => (
        <Row key={index} spacing={12} style={styles.message}>
          {isWarning && <ErrorIcon size={20} color={OvColors.Orange} />}
          <Flex>
            <Text color={OvColors.Black}>{text}</Text>
          </Flex>
        </Row>
      ))}
    </>
  );

const styles = StyleSheet.create({
  divider: {marginTop: 8},
  message: {marginTop: 16, marginBottom: 12},
});
