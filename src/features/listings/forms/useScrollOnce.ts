import {useRef} from 'react';
import {type ScrollView} from 'react-native';

/**
 * Brings the settlement below a form into view when it first has its place. Later changes of that place
 * leave the page alone: the seller may be typing elsewhere.
 *
 *     const [page, scroll] = useScrollOnce();
 *     <Page.Scroll ref={page}>
 */
export function useScrollOnce() {
  const page = useRef<ScrollView>(null);
  const shown = useRef(new Set<string>());
  const show = (part: string) => {
    if (shown.current.has(part)) return;
    shown.current.add(part);
    page.current?.scrollToEnd({animated: true});
  };
  const actions = {
    /** For the settlement, which stands last: its card at once, the figures when they are there. */
    toSettlement: {onLayout: () => show('card'), onFiguresLayout: () => show('figures')},
    /** The next one is brought into view again. */
    forgetSettlement: () => shown.current.clear(),
  };
  return [page, actions] as const;
}
