import {StyleSheet} from 'react-native';
import {ErrorIcon} from '@/ui/icons';
import {Flex, Row} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';

/** Why the seller cannot go on. */
export const ErrorNote = ({message}: {message: string}) => (
  <Row aria-live="polite" spacing={8} style={styles.note}>
    <ErrorIcon size={18} />
    <Flex>
      <Text fontWeight="bold">{message}</Text>
    </Flex>
  </Row>
);

const styles = StyleSheet.create({
  note: {
    maxHeight: 120,
    marginVertical: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderWidth: 2,
    borderColor: OvColors.Coral,
    borderRadius: 24,
    backgroundColor: OvColors.CoralLight,
    overflow: 'hidden',
  },
});
