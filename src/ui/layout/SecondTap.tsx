import {useEffect, useRef, useState} from 'react';
import {type LayoutRectangle, StyleSheet, View} from 'react-native';
import {measureInWindow} from './measureInWindow';
import {isIn, lastPress, restOfHurry} from './Touchable';

/** How long nothing there takes a press, in milliseconds: it was meant for what stood there before. */
const firstMoments = {
  /** The seller asked for it, and may know where to press next. */
  opening: 300,
  /** What closes up, or came by itself. The place of the last press waits until that can't become two. */
  move: 300,
  /** What lay above it has gone: only that place waits. */
  closing: 0,
};

interface SecondTapProps {
  of: unknown;
  after?: keyof typeof firstMoments;
}

/** What a finger covers. */
const SPOT = 48;

interface Spot {
  left: number;
  top: number;
}

/** Where the last press was, if it was there. */
function spotIn(place: LayoutRectangle | undefined): Spot | undefined {
  const press = lastPress();
  if (!place || !isIn(place, press)) return undefined;
  return {left: press.x - place.x - SPOT / 2, top: press.y - place.y - SPOT / 2};
}

/**
 * Lies over what is `of` a new kind, and takes the second tap of a hurried seller. Draw it last in what
 * it covers.
 */
export function SecondTap({of: shown, after = 'move'}: SecondTapProps) {
  const [known, setKnown] = useState<{of: unknown; spot?: Spot}>();
  const cover = useRef<View>(null);
  useEffect(() => {
    let isCurrent = true;
    const end = () => {
      isCurrent = false;
      setKnown({of: shown});
    };
    const narrow = async () => {
      if (after === 'opening' || !restOfHurry()) return end();
      timer = setTimeout(end, restOfHurry());
      const spot = spotIn(await measureInWindow(cover.current));
      if (isCurrent && spot) setKnown({of: shown, spot});
      else if (isCurrent) end();
    };
    let timer = setTimeout(narrow, firstMoments[after]);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [shown, after]);

  const current = known?.of === shown ? known : undefined;
  if (current && !current.spot) return null;
  const spot = current?.spot;
  // Without views of their own Android would let the touch through.
  return (
    <View
      ref={cover}
      aria-hidden
      collapsable={false}
      pointerEvents={spot ? 'box-none' : 'auto'}
      style={styles.cover}>
      {spot && <View collapsable={false} style={[styles.spot, spot]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {...StyleSheet.absoluteFill, zIndex: 400},
  spot: {position: 'absolute', width: SPOT, height: SPOT},
});
