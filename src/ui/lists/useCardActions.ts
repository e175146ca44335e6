import {useEffect, useRef, useState} from 'react';
import {LayoutAnimation} from 'react-native';
import {whileSettling} from '@/runtime/renewal';
import {LEAVE_TIME} from './LeavingCard';

type CardState = 'busy' | 'leaving';

/**
 * What sellers do to the cards of one list. The list keeps it, not the card: one that was scrolled
 * away while its answer was under way still ends well.
 *
 *     const actions = useCardActions(requests.removeItem);
 *     await actions.run(id, async () => !(await deleteRequest(id)).error);
 *
 * A card stays unless its action ends with true.
 */
export function useCardActions(onGone?: (id: string) => void) {
  const [cards, setCards] = useState<Record<string, CardState | undefined>>({});
  // A second tap may come before the first has been drawn.
  const [underWay] = useState(() => new Set<string>());
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => void (isOpen.current = false);
  }, []);

  return {
    /** Ends once the card has left, or can be used again. */
    async run(id: string, act: () => Promise<boolean | void>): Promise<void> {
      if (underWay.has(id)) return;
      underWay.add(id);
      const show = (state?: CardState) => setCards(before => ({...before, [id]: state}));
      show('busy');
      const deal = async () => {
        if (!(await act())) return;
        await whileSettling(async () => {
          show('leaving');
          await new Promise(resolve => setTimeout(resolve, LEAVE_TIME));
          // Else it would move what stands there now.
          if (isOpen.current) closeGap();
          onGone?.(id);
        });
      };
      await deal().finally(() => {
        underWay.delete(id);
        show();
      });
    },
    stateOf: (id: string) => cards[id],
  };
}

const fade = {
  type: LayoutAnimation.Types.easeIn,
  property: LayoutAnimation.Properties.opacity,
  springDamping: 0.7,
};

/** Before rows are taken out: the others close up gently. */
export const closeGap = () =>
  LayoutAnimation.configureNext({duration: 300, create: fade, update: fade, delete: fade});

export type CardActions = ReturnType<typeof useCardActions>;
