import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {restOfHurry} from './Touchable';

/** A press that comes sooner was meant for what stood there before. */
const FIRST_MOMENTS = 300;

interface SecondTapProps {
  of: unknown;
  /** It came by itself, after a press that wanted something else. */
  isUnasked?: boolean;
}

/**
 * Lies over what is `of` a new kind, and takes the second tap of a hurried seller. Draw it last in what
 * it covers.
 */
export function SecondTap({of: shown, isUnasked = false}: SecondTapProps) {
  const [known, setKnown] = useState<unknown>();
  useEffect(() => {
    const time = Math.max(FIRST_MOMENTS, isUnasked ? restOfHurry() : 0);
    const timer = setTimeout(() => setKnown(() => shown), time);
    return () => clearTimeout(timer);
  }, [shown, isUnasked]);
  // Without a view of its own Android would let the touch through.
  return known !== shown && <View aria-hidden collapsable={false} style={styles.cover} />;
}

const styles = StyleSheet.create({cover: {...StyleSheet.absoluteFill, zIndex: 400}});
