import {StyleSheet} from 'react-native';
import {ChevronUpIcon} from '@/ui/icons';
import {Row, WithPress} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';

const ShowMoreRow = () => (
  <Row justify="space-between" style={styles.more}>
    <Text color={OvColors.Blue}>Show more</Text>
    <ChevronUpIcon color={OvColors.Blue} />
  </Row>
);
ShowMoreRow.displayName = 'ShowMoreButton';

/** Brings further rows of a short list. */
export const ShowMoreButton = WithPress(ShowMoreRow);

const styles = StyleSheet.create({more: {padding: 12}});
