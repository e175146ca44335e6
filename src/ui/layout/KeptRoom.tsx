import {type ReactNode, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {createUserPersistedStore} from '@/runtime/storage';

/** The heights of contents, by their names. */
const rooms = createUserPersistedStore<Record<string, number | undefined>>({
  storageKey: 'ROOMS',
  initialState: {},
});

interface KeptRoomProps {
  /** The content's height is remembered under it. */
  name: string;
  /** The content is not known yet, and the children stand in for it. */
  isWaiting: boolean;
  /** It could not be had: its height tells nothing of the next time. */
  hasFailed?: boolean;
  children?: ReactNode;
}

/**
 * What is still loading takes as much room as it took the last time, so that nothing below it jumps.
 * The first time, it takes what stands in for it. Not for what the seller folds and unfolds.
 */
export function KeptRoom({name, isWaiting, hasFailed = false, children}: KeptRoomProps) {
  const [height] = useState(() => rooms.getState()[name]);
  const remember = (reached: number) => {
    if (rooms.getState()[name] !== reached) rooms.setState({[name]: reached});
  };
  return (
    <View
      style={isWaiting && height !== undefined && [styles.kept, {height}]}
      onLayout={({nativeEvent: {layout}}) => {
        if (!isWaiting && !hasFailed) remember(Math.round(layout.height));
      }}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({kept: {overflow: 'hidden'}});
