/*
 * Draws a titled button whose look is a stack of styles, one for the background and one for the
 * label. A later entry overrides an earlier one, so the order of the two lists decides what wins
 * when several props are set together.
 */
import {Dimensions, type StyleProp, type ViewStyle} from 'react-native';
import {Touchable, type TouchableProps} from '../layout/Touchable';
import {Text} from '../text/Text';
import {GlobalColors, OvColors} from '../theme/colours';

/**
 * Read once, when the module loads, so a later rotation or resize doesn't change it. A window 360
 * wide gives 336.
 */
const widthBetweenMargins = Dimensions.get('window').width - 24;

interface SimpleButtonProps extends Omit<TouchableProps, 'style' | 'children'> {
  title: string;
  variant?: 'contained' | 'outline';
  fullWidth?: boolean;
  primary?: boolean;
  secondary?: boolean;
  transparent?: boolean;
  /** The background. */
  color?: string;
  /**
   * The colour of the title; it beats `primary` and `secondary`, but gives way to "outline" and to
   * a disabled button.
   */
  textColor?: string;
  /** Over the colours, but under those of "outline" and of a disabled button. */
  style?: StyleProp<ViewStyle>;
}

/**
 * With `secondary` and `transparent` together the background is clear and the title blue, as only
 * the background list knows `transparent`. A disabled outline button turns grey but keeps its blue
 * border.
 */
export function SimpleButton({
  title,
  variant = 'contained',
  disabled = false,
  fullWidth = false,
  primary = false,
  secondary = false,
  transparent = false,
  color,
  textColor,
  style,
  ...rest
}: SimpleButtonProps) {
  const outline = variant === 'outline';
  return (
    <Touchable
      {...rest}
      disabled={disabled}
      style={[
        {backgroundColor: OvColors.Blue, borderRadius: 4, alignItems: 'center', padding: 12},
        fullWidth && {width: widthBetweenMargins},
        primary && {backgroundColor: OvColors.Blue},
        secondary && {backgroundColor: OvColors.TVGLightBlue},
        transparent && {backgroundColor: GlobalColors.Transparent},
        color ? {backgroundColor: color} : null,
        style,
        outline && {backgroundColor: OvColors.White, borderWidth: 1, borderColor: OvColors.Blue},
        disabled && {backgroundColor: OvColors.Gray1},
      ]}>
      <Text
        style={[
          {color: OvColors.White, fontWeight: '500'},
          primary && {color: OvColors.White},
          secondary && {color: OvColors.Blue},
          textColor ? {color: textColor} : null,
          outline && {color: OvColors.Blue},
          disabled && {color: OvColors.Gray4},
        ]}>
        {title}
      </Text>
    </Touchable>
  );
}
