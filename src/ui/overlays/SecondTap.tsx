import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';

/** A press that comes sooner was meant for what stood there before. */
const FIRST_MOMENTS = 300;

/**
 * Lies over what is `of` a new kind, and takes the second tap of a hurried seller. Draw it last in what
 * it covers.
 */
export function SecondTap({of: shown}: {of: unknown}) {
  const [known, setKnown] = useState<unknown>();
  useEffect(() => {
    const timer = setTimeout(() => setKnown(() => shown), FIRST_MOMENTS);
    return () => clearTimeout(timer);
  }, [shown]);
  // Without a view of its own Android would let the touch through.
  return known !== shown && <View aria-hidden collapsable={false} style={styles.cover} />;
}

const styles = StyleSheet.create({cover: {...StyleSheet.absoluteFill, zIndex: 400}});
