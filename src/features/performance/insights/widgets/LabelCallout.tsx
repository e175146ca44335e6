/*
 * Draws centred text on a tinted ground, or nothing for null, undefined or '', so callers can pass
 * optional fields straight in.
 */
import {StyleSheet} from 'react-native';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';

/** A remark that stands out. */
export const LabelCallout = ({text}: {text: string | null | undefined}) =>
  text ? <Text style={styles.label}>{text}</Text> : null;

const styles = StyleSheet.create({
  label: {
    marginHorizontal: 12,
    paddingVertical: 8,
    paddingHorizontal: 4,
    borderRadius: 2,
    backgroundColor: OvColors.BlueExtraLight,
    textAlign: 'center',
  },
});
