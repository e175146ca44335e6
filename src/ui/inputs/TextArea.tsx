import {type StyleProp, StyleSheet, type TextInputProps, type TextStyle, View} from 'react-native';
import {OvColors} from '../theme/colours';
import {Dimens} from '../theme/dimensions';
import {TextBox} from './TextBox';

const isSpacing = ([name]: [string, unknown]) =>
  /^(margin|padding)(Bottom|Top|Left|Right|Horizontal|Vertical)?$/.test(name);

/** A box for several lines. Margins and paddings of its style go to the box, all else to the text. */
export function TextArea({style, ...rest}: TextInputProps & {style?: StyleProp<TextStyle>}) {
  const entries = Object.entries(StyleSheet.flatten(style) ?? {});
  const spacing = Object.fromEntries(entries.filter(isSpacing));
  const textStyle = Object.fromEntries(entries.filter(entry => !isSpacing(entry)));
  return (
    <View style={[styles.box, spacing]}>
      <TextBox multiline {...rest} style={[styles.input, textStyle]} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    // Fills a row, and is as high as its lines in a column.
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    justifyContent: 'flex-start',
    padding: Dimens.Keyline4,
    borderWidth: 1,
    borderColor: OvColors.Gray2,
    borderTopLeftRadius: 4,
    borderTopRightRadius: 4,
  },
  input: {
    width: '100%',
    marginBottom: Dimens.Keyline12,
    textAlignVertical: 'top',
  },
});
