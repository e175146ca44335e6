import {StyleSheet} from 'react-native';
import {DottedDivider} from '@/ui/display';
import {ErrorIcon} from '@/ui/icons';
import {Flex, Row} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';

/** What the seller should know before packing. */
export function OrderMessages({messages}: {messages: string[]}) {
  if (messages.length === 0) return null;
  return (
    <>
      <DottedDivider style={styles.divider} />
      {messages.map((message, index) => (
        <Row key={index} spacing={12} style={styles.message}>
          <ErrorIcon size={20} color={OvColors.Orange} />
          <Flex>
            <Text color={OvColors.Black}>{message}</Text>
          </Flex>
        </Row>
      ))}
      <DottedDivider />
    </>
  );
}

const styles = StyleSheet.create({
  divider: {marginTop: 8},
  message: {marginTop: 16, marginBottom: 12},
});
