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
  const toEnd = () => page?.scrollToEnd({animated: true});
  const hold = (view: ScrollView | null) => {
    page = view;
  };
  const actions = {
    toTop: () => toTop(),
    toPart:
      (part: string) =>
      ({nativeEvent: {layout}}: LayoutChangeEvent) =>
        once(part, () => toTop(layout.y)),
    /** For the settlement, which stands last: its card at once, the figures when they are there. */
    toSettlement: {
      onLayout: () => once('settlement', toEnd),
      onFiguresLayout: () => once('figures', toEnd),
    },
    /** The next one is brought into view again. */
    forgetSettlement() {
      shown.delete('settlement');
      shown.delete('figures');
    },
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
