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
    const frame = await measureInWindow(scroll);
    const content = await measureInWindow(scroll?.getInnerViewRef());
    if (!frame || !content) return;
    if (!isIn({...frame, y: frame.y + frame.height, height}, press)) return;
    const button = press.button as View | undefined;
    // It stands elsewhere once the seller has scrolled. Where it has gone, the next one may have its place.
    if (button?.isConnected && !isIn(await measureInWindow(button), press)) return;
    pressRef.current = undefined;
    scroll?.scrollTo({y: frame.y - content.y + height, animated: false});
  };
}
