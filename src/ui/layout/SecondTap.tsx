import {useEffect, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {measureInWindow} from './measureInWindow';
import {restOfHurry} from './Touchable';

/** A press that comes sooner was meant for what stood there before. */
const FIRST_MOMENTS = 300;

interface SecondTapProps {
  of: unknown;
  /** It came by itself: where the last press was, it waits until that can't become two any more. */
  isUnasked?: boolean;
}

/**
 * Lies over what is `of` a new kind, and takes the second tap of a hurried seller. Draw it last in what
 * it covers.
 */
export function SecondTap({of: shown, isUnasked = false}: SecondTapProps) {
  const [known, setKnown] = useState<unknown>();
  const cover = useRef<View>(null);
  useEffect(() => {
    const end = () => setKnown(() => shown);
    let timer = setTimeout(() => {
      if (!isUnasked || !restOfHurry()) return end();
      timer = setTimeout(end, restOfHurry());
      void measureInWindow(cover.current).then(place => restOfHurry(place) || end());
    }, FIRST_MOMENTS);
    return () => clearTimeout(timer);
  }, [shown, isUnasked]);
  // Without a view of its own Android would let the touch through.
  return (
    known !== shown && <View ref={cover} aria-hidden collapsable={false} style={styles.cover} />
  );
}

const styles = StyleSheet.create({cover: {...StyleSheet.absoluteFill, zIndex: 400}});
