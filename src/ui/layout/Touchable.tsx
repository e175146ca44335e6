/* eslint-disable no-restricted-syntax -- the one place that draws it */
import {createContext, type RefObject, useContext, useEffect} from 'react';
import {
  type GestureResponderEvent,
  type LayoutRectangle,
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';

export interface TouchableProps extends Omit<PressableProps, 'disabled'> {
  disabled?: boolean;
  /** At work: it says so, and ignores further presses. */
  busy?: boolean;
  /**
   * How it answers the finger: with a "ripple" on Android and by dimming elsewhere, or by dimming
   * everywhere, which suits shapes that a ripple would leave.
   */
  feedback?: 'ripple' | 'dim';
  /** A look of its own while a press is held, in place of that answer. */
  pressedStyle?: StyleProp<ViewStyle>;
}

const SMALLEST_TARGET = 44;

/** What a small thing has to take around itself so that a finger finds it. */
export const slopFor = (size: number) => Math.max(0, (SMALLEST_TARGET - size) / 2);

/** For so long one press may still become two, in milliseconds: who works quickly presses once a second. */
const HURRY = 950;

interface Press {
  /** By `performance.now()`: the phone's clock may be set back. */
  time: number;
  x: number;
  y: number;
  button?: unknown;
}
let last: Press = {time: -Infinity, x: 0, y: 0};
/** How many buttons wait for an answer. Until it comes, an impatient seller may press again. */
let atWork = 0;

export const lastPress = () => last;

/** What was pressed last on the page, or in the overlay, that a component stands in. */
export const PagePress = createContext<RefObject<Press | undefined>>({current: undefined});

export const isIn = (place: LayoutRectangle | undefined, {x, y}: Pick<Press, 'x' | 'y'>) =>
  !!place &&
  x >= place.x &&
  x <= place.x + place.width &&
  y >= place.y &&
  y <= place.y + place.height;

/** How long the last press may still become two. */
export const restOfHurry = () =>
  atWork ? HURRY : Math.max(0, last.time + HURRY - performance.now());

function press(
  event: GestureResponderEvent,
  onPage: RefObject<Press | undefined>,
  onPress?: PressableProps['onPress'],
) {
  // Keyboards and screen readers press without a place, and tests without an event.
  const {pageX: x = 0, pageY: y = 0} = event?.nativeEvent ?? {};
  last = {time: performance.now(), x, y, button: event?.currentTarget};
  onPage.current = last;
  onPress?.(event);
}

/** What takes every press in the app. */
export function Touchable({
  disabled = false,
  busy = false,
  feedback = 'ripple',
  pressedStyle,
  onPress,
  onLongPress,
  style,
  ...rest
}: TouchableProps) {
  const onPage = useContext(PagePress);
  const ignore = (event: GestureResponderEvent) => press(event, onPage);
  const isBlocked = disabled || busy;
  const hasOwnLook = pressedStyle !== undefined || typeof style === 'function';
  const ripples = feedback === 'ripple' && Platform.OS === 'android';
  const answer = hasOwnLook ? pressedStyle : !ripples && styles.dimmed;
  useEffect(() => {
    if (!busy) return undefined;
    atWork += 1;
    return () => {
      atWork -= 1;
      last = {...last, time: performance.now()};
    };
  }, [busy]);
  return (
    <Pressable
      role="button"
      aria-busy={busy || undefined}
      aria-disabled={isBlocked || undefined}
      {...rest}
      // Never `disabled`: it would let the touch through to the card that it stands in. Browsers are told
      // by a name of their own; a busy one keeps the keyboard's focus there.
      {...(disabled && Platform.OS === 'web' && {accessibilityDisabled: true})}
      onPress={isBlocked ? ignore : onPress && (event => press(event, onPage, onPress))}
      onLongPress={isBlocked ? ignore : onLongPress}
      android_ripple={isBlocked || hasOwnLook || !ripples ? undefined : ripple}
      style={state => [
        typeof style === 'function' ? style(state) : style,
        state.pressed && !isBlocked && answer,
      ]}
    />
  );
}

/**
 * A touch anywhere on a card that holds buttons. To a screen reader the card as one button would hide
 * those: what the touch does needs a button of its own among them.
 */
export const TouchArea = (props: TouchableProps) => (
  <Touchable role={undefined} accessible={false} tabIndex={-1} {...props} />
);

const ripple = {color: 'rgba(0,0,0,0.1)', foreground: true};

const styles = StyleSheet.create({dimmed: {opacity: 0.7}});
