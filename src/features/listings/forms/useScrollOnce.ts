import {useState} from 'react';
import {type LayoutChangeEvent, type ScrollView} from 'react-native';

function createScroller() {
  let page: ScrollView | null = null;
  const shown = new Set<string>();
  const once = (part: string, scroll: () => void) => {
    if (shown.has(part)) return;
    shown.add(part);
    scroll();
  };
  const toTop = (y = 0) => page?.scrollTo({y, animated: true});
  const hold = (view: ScrollView | null) => {
    page = view;
  };
  const actions = {
    toTop: () => toTop(),
    toPart:
      (part: string) =>
      ({nativeEvent: {layout}}: LayoutChangeEvent) =>
        once(part, () => toTop(layout.y)),
    /** For what stands last: as much as possible of what is above it stays in view. */
    toEnd: (part: string) => () => once(part, () => page?.scrollToEnd({animated: true})),
    /** The next time it shows, it is brought into view again. */
    forget: (part: string) => void shown.delete(part),
  };
  return [hold, actions] as const;
}

/**
 * Brings parts of the page into view when they first have their place. Later changes of that place
 * leave the page alone: the seller may be typing elsewhere.
 *
 *     const [page, scroll] = useScrollOnce();
 *     <Page.Scroll ref={page}>
 */
export const useScrollOnce = () => useState(createScroller)[0];
