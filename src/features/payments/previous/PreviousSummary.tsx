import {StyleSheet} from 'react-native';
import {Row} from '@/ui/layout';
import {MenuButton} from '@/ui/tabs';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type DurationOption} from './durations';

interface PreviousSummaryProps {
  durations: DurationOption[];
  chosen: DurationOption;
  /** Missing until the first payments are there. */
  onSelect?: (duration: DurationOption) => void;
}

/** Which period the list shows, and the others to choose from. */
export const PreviousSummary = ({durations, chosen, onSelect}: PreviousSummaryProps) => (
  <Row wrap="wrap" justify="space-between" spacing={8} style={styles.bar}>
    <Text>All payments for</Text>
    <MenuButton label="Period" value={chosen.label} items={durations} onSelect={onSelect} />
  </Row>
);

const styles = StyleSheet.create({
  // Its words stand where they will stand beside the menu.
  bar: {
    minHeight: 52,
    paddingHorizontal: 16,
    alignContent: 'center',
    backgroundColor: OvColors.White,
  },
});
