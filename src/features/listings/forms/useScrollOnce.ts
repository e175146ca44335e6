import {useState} from 'react';
import {type ScrollView} from 'react-native';

function createScroller() {
  let page: ScrollView | null = null;
  const shown = new Set<string>();
  const toEndOnce = (part: string) => () => {
    if (shown.has(part)) return;
    shown.add(part);
    page?.scrollToEnd({animated: true});
  };
  const hold = (view: ScrollView | null) => {
    page = view;
  };
  const actions = {
    /** For the settlement, which stands last: its card at once, the figures when they are there. */
    toSettlement: {onLayout: toEndOnce('card'), onFiguresLayout: toEndOnce('figures')},
    /** The next one is brought into view again. */
    forgetSettlement: () => shown.clear(),
  };
  return [hold, actions] as const;
}

/**
 * Brings the settlement below a form into view when it first has its place. Later changes of that place
 * leave the page alone: the seller may be typing elsewhere.
 *
 *     const [page, scroll] = useScrollOnce();
 *     <Page.Scroll ref={page}>
 */
export const useScrollOnce = () => useState(createScroller)[0];
