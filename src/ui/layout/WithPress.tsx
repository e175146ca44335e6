import type {ComponentType} from 'react';
import {type AccessibilityProps, Platform, type StyleProp, type ViewStyle} from 'react-native';
import {Touchable, type TouchableProps} from './Touchable';

export interface PressProps {
  /** Makes the component pressable; without it the component is drawn alone. */
  onPress?: () => void;
  onLongPress?: () => void;
  disabled?: boolean;
  /** Points around the component that take the press, too. */
  hitSlop?: TouchableProps['hitSlop'];
  touchableStyle?: StyleProp<ViewStyle>;
  /** Takes the place of `touchableStyle` while a press is held. */
  pressableStyle?: StyleProp<ViewStyle>;
}

/** In the browser only buttons answer the space bar by themselves. */
const pressOnSpace = (onPress: () => void) =>
  Platform.select({
    web: {
      onKeyDown(event: KeyboardEvent) {
        if (event.key !== ' ') return;
        event.preventDefault();
        onPress();
      },
    },
  });

const isSpoken = ([name]: [string, unknown]) => /^(aria-|accessib|role$|tabIndex$)/.test(name);

/**
 * Gives a component an `onPress`. Pressable, it is a button to the screen reader, and answers the
 * finger, unless `describe` or the caller says otherwise.
 */
export function WithPress<P extends object>(
  Component: ComponentType<P>,
  describe?: (props: P) => AccessibilityProps & Pick<TouchableProps, 'feedback' | 'hitSlop'>,
) {
  function Pressed({
    onPress,
    onLongPress,
    disabled,
    hitSlop,
    touchableStyle,
    pressableStyle,
    ...rest
  }: P & PressProps & AccessibilityProps & Pick<TouchableProps, 'tabIndex'>) {
    const props = rest as unknown as P;
    if (!onPress) return <Component {...props} />;
    // What is spoken belongs to the element that takes the press.
    const entries = Object.entries(props);
    const {hitSlop: usualSlop, ...described} = describe?.(props) ?? {};
    const spoken: AccessibilityProps = {
      role: 'button',
      ...described,
      ...Object.fromEntries(entries.filter(isSpoken)),
    };
    const drawn = Object.fromEntries(entries.filter(entry => !isSpoken(entry))) as P;
    return (
      <Touchable
        feedback="dim"
        {...spoken}
        {...(spoken.role !== 'button' && pressOnSpace(onPress))}
        onPress={() => onPress()}
        onLongPress={onLongPress}
        disabled={disabled}
        hitSlop={hitSlop ?? usualSlop}
        style={
          pressableStyle
            ? ({pressed}) => (pressed ? pressableStyle : touchableStyle)
            : touchableStyle
        }>
        <Component {...drawn} disabled={disabled} />
      </Touchable>
    );
  }
  Pressed.displayName = `withPress(${Component.displayName || Component.name || 'Component'})`;
  return Pressed;
}
