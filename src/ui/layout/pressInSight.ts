import {useRef} from 'react';
import {Keyboard, type LayoutChangeEvent, type ScrollView, type View} from 'react-native';
import {measureInWindow} from './measureInWindow';
import {lastPresses} from './Touchable';

/** Half of what a finger covers: a button is cut off before its middle is. */
const FINGER = 24;

/** React Native's types leave most of it out. */
type Scroll = ScrollView & View & {getInnerViewRef(): View | null};

/**
 * For the `onLayout` of what scrolls. Where a message takes the room of what the seller has just pressed, the content
 * moves up with it: it may be wanted again.
 */
export function usePressInSight(getScroll: () => unknown) {
  const height = useRef(0);
  return async ({nativeEvent: {layout}}: LayoutChangeEvent) => {
    const taken = height.current - layout.height;
    height.current = layout.height;
    // Phones themselves keep what is typed in above their keyboard.
    if (taken <= 0 || Keyboard.isVisible()) return;
    const scroll = getScroll() as Scroll | null;
    const frame = await measureInWindow(scroll);
    const content = await measureInWindow(scroll?.getInnerViewRef());
    if (!frame || !content) return;
    const isTaken = lastPresses().some(({x, y}) => {
      const [left, below] = [x - frame.x, y - frame.y - frame.height];
      return left >= 0 && left <= frame.width && below > -FINGER && below <= taken;
    });
    if (isTaken) scroll?.scrollTo({y: frame.y - content.y + taken, animated: false});
  };
}
