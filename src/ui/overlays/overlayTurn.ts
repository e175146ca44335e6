import {useEffect, useRef, useState} from 'react';
import {createStore, useStore} from '@/runtime/storage';

/** The overlay that is open now. One at a time: two native modals at once can fail. */
const turn = createStore<{holder: object | null}>({holder: null});

const take = (overlay: object) => {
  if (turn.getState().holder === null) turn.setState({holder: overlay});
};

const giveBack = (overlay: object) => {
  if (turn.getState().holder === overlay) turn.setState({holder: null});
};

/**
 * Whether an overlay that wants to be open may be. It keeps its turn until it calls `end`, when its
 * closing animation is over, or is unmounted.
 */
export function useOverlayTurn(wanted: boolean): {open: boolean; end: () => void} {
  const [overlay] = useState(() => ({}));
  const holder = useStore(turn, state => state.holder);
  const open = wanted && holder === overlay;
  const wasOpen = useRef(false);

  useEffect(() => {
    if (wanted) take(overlay);
    else if (!wasOpen.current) giveBack(overlay); // It never showed, so no animation will end.
    wasOpen.current = open;
  }, [wanted, holder, overlay, open]);

  useEffect(() => () => giveBack(overlay), [overlay]);

  return {open, end: () => giveBack(overlay)};
}
