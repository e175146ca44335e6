import {useContext, useRef} from 'react';
import {Keyboard, type LayoutChangeEvent, type ScrollView, type View} from 'react-native';
import {measureInWindow} from './measureInWindow';
import {isIn, PagePress} from './Touchable';

/** React Native's types leave most of it out. */
type Scroll = ScrollView & View & {getInnerViewRef(): View | null};

/**
 * For the `onLayout` of what scrolls. Where a message would lie on what was pressed last, the content moves up
 * with it: the seller may want to press there again.
 */
export function usePressInSight(getScroll: () => unknown) {
  const before = useRef(0);
  const pressRef = useContext(PagePress);
  return async ({nativeEvent: {layout}}: LayoutChangeEvent) => {
    const height = before.current - layout.height;
    before.current = layout.height;
    const press = pressRef.current;
    // Phones themselves keep what is typed in above their keyboard.
    if (height <= 0 || !press || Keyboard.isVisible()) return;
    const scroll = getScroll() as Scroll | null;
    const rows = scroll?.getInnerViewRef();
    const frame = await measureInWindow(scroll);
    const content = await measureInWindow(rows);
    if (!frame || !content) return;
    const button = press.button as View | undefined;
    // It may stand elsewhere by now: the end of a list comes down again as a message goes. Where the button has
    // left, the next one may have its place.
    const place = button?.isConnected
      ? rows?.contains(button) && (await measureInWindow(button))
      : {...press, width: 0, height: 0};
    if (!place) return;
    const middle = {x: place.x + place.width / 2, y: place.y + place.height / 2};
    if (!isIn({...frame, y: frame.y + frame.height, height}, middle)) return;
    pressRef.current = undefined;
    scroll?.scrollTo({y: frame.y - content.y + height, animated: false});
  };
}
