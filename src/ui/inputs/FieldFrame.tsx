/*
 * Draws the bordered box shared by white and grey fields, as a Row with its style built up in
 * layers. The tone sets border and background, focus marks the bottom edge, and the caller's style
 * comes last, so it wins where they clash.
 */
import {StyleSheet} from 'react-native';
import {Row, type RowProps} from '../layout/Row';
import {OvColors} from '../theme/colours';
import {AppDimens} from '../theme/dimensions';

interface FieldFrameProps extends RowProps {
  tone: 'white' | 'grey';
  focused?: boolean;
}

/** The box around the value of every field. */
export const FieldFrame = ({tone, focused, style, ...rest}: FieldFrameProps) => (
  <Row {...rest} style={[styles.frame, styles[tone], focused && styles.focused, style]} />
);

/**
 * The focused style touches only the bottom border, which grows from 1 to 2; the other three sides
 * keep the colour of the tone.
 */
const styles = StyleSheet.create({
  frame: {
    minHeight: 56,
    paddingHorizontal: AppDimens.Padding,
    paddingVertical: 8,
    borderWidth: 1,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
  },
  white: {borderColor: OvColors.Gray3, backgroundColor: OvColors.White},
  grey: {borderColor: OvColors.GrayBottomBorder2, backgroundColor: OvColors.GrayBackground},
  focused: {borderBottomWidth: 2, borderBottomColor: OvColors.Blue},
});
