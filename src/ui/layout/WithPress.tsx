import type {ComponentType} from 'react';
import {
  type AccessibilityProps,
  Pressable,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

export interface PressProps {
  /** Makes the component pressable; without it the component is drawn alone. */
  onPress?: PressableProps['onPress'];
  disabled?: boolean;
  touchableStyle?: StyleProp<ViewStyle>;
  /** Takes the place of `touchableStyle` while a press is held. */
  pressableStyle?: StyleProp<ViewStyle>;
}

type Spoken = Pick<
  AccessibilityProps,
  'accessibilityLabel' | 'accessibilityHint' | 'accessibilityRole' | 'accessibilityState'
>;

/**
 * Gives a component an `onPress`. What the screen reader says moves to the pressable, which is a
 * button unless `describe` or the caller tells otherwise.
 */
export function WithPress<P extends object>(
  Component: ComponentType<P>,
  describe?: (props: P) => Spoken,
) {
  function Pressed({
    onPress,
    disabled,
    touchableStyle,
    pressableStyle,
    ...props
  }: P & PressProps & Spoken) {
    const own = props as unknown as P;
    if (!onPress) {
      return <Component {...own} />;
    }
    const {accessibilityLabel, accessibilityHint, accessibilityRole, accessibilityState, ...rest} =
      props;
    const spoken = {accessibilityRole: 'button', ...describe?.(own)} as const;
    return (
      <Pressable
        onPress={onPress}
        disabled={disabled}
        accessibilityRole={accessibilityRole ?? spoken.accessibilityRole}
        accessibilityLabel={accessibilityLabel ?? spoken.accessibilityLabel}
        accessibilityHint={accessibilityHint}
        accessibilityState={{disabled, ...spoken.accessibilityState, ...accessibilityState}}
        style={({pressed}) => (pressed && pressableStyle) || touchableStyle}>
        <Component {...(rest as unknown as P)} disabled={disabled} />
      </Pressable>
    );
  }
  Pressed.displayName = `withPress(${Component.displayName || Component.name || 'Component'})`;
  return Pressed;
}
