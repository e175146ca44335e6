import {useRef, useState} from 'react';
import {type NativeScrollEvent, type NativeSyntheticEvent} from 'react-native';

/** A smaller move is no decision of the seller's. */
const MOVE = 8;

/**
 * Whether buttons over a page give way: the seller reads on, and hasn't come to the end yet. `fold` when
 * something else speaks for it, or against.
 */
export function useFolding() {
  const [isFolded, setFolded] = useState(false);
  const place = useRef(0);
  const onScroll = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
    const {contentOffset, contentSize, layoutMeasurement} = nativeEvent;
    const moved = contentOffset.y - place.current;
    if (Math.abs(moved) < MOVE) return;
    place.current = contentOffset.y;
    const rest = contentSize.height - layoutMeasurement.height - contentOffset.y;
    setFolded(moved > 0 && rest > MOVE);
  };
  return {isFolded, onScroll, fold: setFolded};
}
