import {createContext, useContext, useEffect, useRef, useState} from 'react';
import {createStore, useStore} from '@/runtime/storage';

/** The overlay that is open now, of those that stand beside each other. */
const createTurn = () => createStore<{holder: object | null}>({holder: null});

type Turn = ReturnType<typeof createTurn>;

const giveBack = (turn: Turn, overlay: object) => {
  if (turn.getState().holder === overlay) turn.setState({holder: null});
};

/**
 * One at a time: a phone may fail to show a second one beside the first. What stands within an overlay
 * opens above it, and has turns of its own.
 */
export const OverlayTurns = createContext(createTurn());

/** Around what lies above everything. */
export const useTurnsWithin = () => useState(createTurn)[0];

/**
 * Whether an overlay that wants to be open may be. It keeps its turn until it calls `end`, when its
 * closing animation is over, or is unmounted.
 */
export function useOverlayTurn(wanted: boolean): {open: boolean; end: () => void} {
  const turn = useContext(OverlayTurns);
  const [overlay] = useState(() => ({}));
  const isHolder = useStore(turn, ({holder}) => holder === overlay);
  const mayTake = useStore(turn, ({holder}) => wanted && !holder);
  const open = wanted && isHolder;
  const wasOpen = useRef(false);

  useEffect(() => {
    // Another one may have taken it in this very moment.
    if (mayTake && !turn.getState().holder) turn.setState({holder: overlay});
    // It never showed, so no animation will end.
    if (!wanted && !wasOpen.current) giveBack(turn, overlay);
    wasOpen.current = open;
  }, [wanted, mayTake, open, turn, overlay]);

  useEffect(() => () => giveBack(turn, overlay), [turn, overlay]);

  return {open, end: () => giveBack(turn, overlay)};
}
