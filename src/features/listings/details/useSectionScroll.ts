import {useRef, useState} from 'react';
import {
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
} from 'react-native';
import {TAB_STRIP_HEIGHT} from './TabStrip';

/** A part counts as reached a little before its title meets the strip of tabs. */
const AHEAD = 50;

/**
 * Keeps tabs and parts of a scrolling page together: each leads to the other. The parts follow each
 * other below a head, and all are to be measured.
 */
export function useSectionScroll() {
  const scroll = useRef<ScrollView>(null);
  const [selected, setSelected] = useState(0);
  const headHeight = useRef(0);
  const heights = useRef<number[]>([]);
  /** Chosen while a part above it had no height yet. */
  const awaited = useRef<number>(undefined);

  // Summed up, since a browser doesn't tell when a part moves because the one above has grown.
  const startOf = (index: number): number => {
    const above = Array.from({length: index}, (_, part) => heights.current[part] ?? NaN);
    return above.reduce((start, height) => start + height, headHeight.current - AHEAD);
  };

  const scrollTo = (index: number) => {
    const y = startOf(index);
    awaited.current = Number.isNaN(y) ? index : undefined;
    if (!Number.isNaN(y)) scroll.current?.scrollTo({x: 0, y, animated: true});
  };

  const measureHead = ({nativeEvent}: LayoutChangeEvent) => {
    headHeight.current = nativeEvent.layout.height + TAB_STRIP_HEIGHT;
  };
  const measurePart = (index: number, {nativeEvent}: LayoutChangeEvent) => {
    heights.current[index] = nativeEvent.layout.height;
    if (awaited.current !== undefined) scrollTo(awaited.current);
  };

  const onScroll = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
    const {y} = nativeEvent.contentOffset;
    const reached = heights.current.findLastIndex((_height, index) => startOf(index) <= y);
    setSelected(Math.max(reached, 0));
  };

  return {scroll, selected, scrollTo, measureHead, measurePart, onScroll};
}
