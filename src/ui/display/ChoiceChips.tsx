/*
 * Draws a pill whose colours show whether it is chosen, and wraps it in `WithPress` with the role
 * and state of a radio button. It remembers nothing: whoever draws the row passes `selected` to
 * each chip.
 */
import {StyleSheet} from 'react-native';
import {WithPress} from '../layout/WithPress';
import {OvColors} from '../theme/colours';
import {StatusBullet} from './StatusBullet';

interface ChoiceChipProps {
  text?: string;
  selected?: boolean;
}

/**
 * The selected style changes only border and background colours, so a chip keeps its size when it
 * is chosen.
 */
const Chip = ({text, selected = false}: ChoiceChipProps) => (
  <StatusBullet style={[styles.chip, selected && styles.selected]}>
    <StatusBullet.Text color={OvColors.Black}>{text}</StatusBullet.Text>
  </StatusBullet>
);
Chip.displayName = 'ChoiceChips';

/** One of several choices in a row. */
export const ChoiceChips = WithPress(Chip, ({selected = false}) => ({
  role: 'radio',
  'aria-checked': selected,
}));

const styles = StyleSheet.create({
  chip: {
    marginRight: 8,
    marginBottom: 8,
    paddingHorizontal: 12,
    borderColor: OvColors.GrayBottomBorder,
    borderRadius: 32,
    backgroundColor: OvColors.White,
  },
  selected: {backgroundColor: OvColors.extraLightBlue, borderColor: OvColors.BlueExtraLight},
});
