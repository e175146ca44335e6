import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {Touchable, type TouchableProps} from '@/ui/layout';
import {OvColors} from '@/ui/theme';

interface PressBoxProps extends TouchableProps {
  style?: StyleProp<ViewStyle>;
}

/** A frame that takes a press, around an icon, words or both. */
export const PressBox = ({style, ...rest}: PressBoxProps) => (
  <Touchable feedback="dim" {...rest} style={[styles.box, style]} />
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 44,
    minWidth: 44,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: OvColors.InnerBorder,
    borderRadius: 4,
    backgroundColor: OvColors.White,
  },
});
