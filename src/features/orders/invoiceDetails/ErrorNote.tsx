import {StyleSheet, useWindowDimensions} from 'react-native';
import {ErrorIcon} from '@/ui/icons';
import {Flex, Row} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';

/** Why the seller cannot go on. */
export function ErrorNote({message}: {message: string}) {
  const {fontScale} = useWindowDimensions();
  return (
    <Row aria-live="polite" spacing={8} style={[styles.note, {maxHeight: 120 * fontScale}]}>
      <ErrorIcon size={18} />
      <Flex>
        <Text fontWeight="bold">{message}</Text>
      </Flex>
    </Row>
  );
}

const styles = StyleSheet.create({
  note: {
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
