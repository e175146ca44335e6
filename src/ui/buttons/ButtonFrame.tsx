import {Pressable, type PressableProps, type StyleProp, type ViewStyle} from 'react-native';

export interface ButtonFrameProps extends Omit<PressableProps, 'style' | 'disabled'> {
  containerStyle: StyleProp<ViewStyle>;
  disabled?: boolean;
  loading?: boolean;
}

/** What takes the press of every button: none while it is disabled or at work. */
export const ButtonFrame = ({
  containerStyle,
  disabled = false,
  loading = false,
  ...rest
}: ButtonFrameProps) => (
  <Pressable
    role="button"
    aria-busy={loading}
    {...rest}
    disabled={disabled || loading}
    style={({pressed}) => [containerStyle, pressed && {opacity: 0.6}]}
  />
);
