import {useEffect} from 'react';
import {createStore, useStore} from '@/runtime/storage';
import {SecondTap} from '../layout/SecondTap';
import {lastPress} from '../layout/Touchable';

/** How often a press within an overlay has closed it. */
const closed = createStore({count: 0});

/** What was pressed last goes now. */
export const uncover = () => closed.setState(({count}) => ({count: count + 1}));

/** For what takes all presses while it is open. */
export function useClosing(visible: boolean): void {
  useEffect(() => {
    if (!visible) return;
    const openedAt = performance.now();
    return () => {
      if (lastPress().time >= openedAt) uncover();
    };
  }, [visible]);
}

/** Drawn in each window: a second tap on what has closed is not meant for what lay beneath it. */
export function BeneathClosed() {
  const count = useStore(closed, state => state.count);
  return count > 0 && <SecondTap of={count} after="closing" />;
}
