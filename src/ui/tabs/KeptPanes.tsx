import {type ReactNode, useContext, useState} from 'react';
import {Platform, StyleSheet, View, type ViewStyle} from 'react-native';
import {InViewContext} from './CollapsingHead';

interface KeptPanesProps<Key extends string> {
  /** The one in view. */
  shown: Key;
  renderPane: (key: Key) => ReactNode;
}

/**
 * Contents that take turns in one place. Each is built when it is first shown, and keeps its state and
 * its scroll while another one is.
 */
export function KeptPanes<Key extends string>({shown, renderPane}: KeptPanesProps<Key>) {
  const isInView = useContext(InViewContext);
  const [opened, setOpened] = useState([shown]);
  if (!opened.includes(shown)) setOpened([...opened, shown]);
  return opened.map(key => (
    <InViewContext key={key} value={isInView && key === shown}>
      <View
        aria-hidden={key !== shown}
        importantForAccessibility={key === shown ? 'auto' : 'no-hide-descendants'}
        style={[StyleSheet.absoluteFill, key !== shown && hidden]}>
        {renderPane(key)}
      </View>
    </InViewContext>
  ));
}

// Laid out all the same, for else it would lose its scroll. A browser's Tab key passes what is invisible.
const hidden = {
  pointerEvents: 'none',
  ...Platform.select({web: {visibility: 'hidden'}, default: {opacity: 0}}),
} as ViewStyle;
