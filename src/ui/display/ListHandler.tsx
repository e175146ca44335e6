/*
 * Holds the indexes of a list's open items and hands its render function a check and a toggle. It
 * draws nothing of its own.
 */
import {type ReactNode, useState} from 'react';
import {LayoutAnimation} from 'react-native';

interface ListHandlerProps {
  /** Whether one item may be open at a time, or several. */
  type?: 'SINGLE' | 'MULTIPLE';
  initialExpand?: number[];
  children: (list: {
    isExpanded: (index: number) => boolean;
    onExpand: (index: number) => void;
  }) => ReactNode;
}

/** Keeps which items of a list are open. */
export function ListHandler({type = 'MULTIPLE', initialExpand = [], children}: ListHandlerProps) {
  const isSingle = type === 'SINGLE';
  // With [0, 3] a single list starts as [0]. Later changes to `initialExpand` have no effect.
  const [open, setOpen] = useState(isSingle ? initialExpand.slice(0, 1) : initialExpand);
  const onExpand = (index: number) => {
    // Has to precede the state change, as it animates the next layout.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setOpen(before => {
      const others = before.filter(other => other !== index);
      // A shorter list means the item was open, so it shuts: [0, 2] pressed at 2 gives [0].
      if (others.length < before.length) return others;
      return isSingle ? [index] : [...before, index];
    });
  };
  return children({isExpanded: index => open.includes(index), onExpand});
}
ListHandler.displayName = 'Expandable.ListHandler';
