import {createContext, type ReactNode, useContext, useState} from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  View,
} from 'react-native';
import {CustomTabView, type CustomTabViewProps, type TabRoute} from './CustomTabView';

interface CollapsingScroll {
  /** Room for the header and the tabs, which lie over the content's start. */
  contentContainerStyle: {paddingTop: number};
  scrollEventThrottle: number;
  onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
}

const ScrollContext = createContext<CollapsingScroll | undefined>(undefined);

/** For the list or scrolling view that is a tab's content: `<ScrollView {...useCollapsingScroll()}>`. */
export const useCollapsingScroll = () => useContext(ScrollContext);

/** How far the header is pushed out, by how the tabs in it are scrolled. */
function createCollapse() {
  const hidden = new Animated.Value(0);
  const offsets = new Map<string, number>();
  let headerHeight = 0;
  let current = 0;
  const hide = (height: number) => {
    current = Math.max(0, Math.min(height, headerHeight));
    hidden.setValue(current);
  };
  return {
    shift: Animated.multiply(hidden, -1),
    setHeaderHeight(height: number) {
      headerHeight = height;
      hide(current);
    },
    scroll(tab: string, y: number) {
      // Pulled beyond its start, the content has not been scrolled.
      const offset = Math.max(0, y);
      const moved = offset - (offsets.get(tab) ?? 0);
      offsets.set(tab, offset);
      hide(Math.min(current + moved, offset));
    },
    /** Above a tab that is not scrolled as far there would be a gap. */
    show: (tab: string) => hide(Math.min(current, offsets.get(tab) ?? 0)),
  };
}

interface CollapsibleTabViewProps<Route extends TabRoute> extends CustomTabViewProps<Route> {
  header: ReactNode;
}

/**
 * Tabs below a header that slides away as a tab's content is scrolled up, and comes back as soon as it
 * is scrolled down. The tabs stay in view.
 */
export function CollapsibleTabView<Route extends TabRoute>({
  header,
  renderScene,
  onIndexChange,
  ...rest
}: CollapsibleTabViewProps<Route>) {
  const [collapse] = useState(createCollapse);
  const [room, setRoom] = useState(0);
  return (
    <View style={styles.frame}>
      <CustomTabView
        {...rest}
        onIndexChange={index => {
          collapse.show(rest.navigationState.routes[index].key);
          onIndexChange(index);
        }}
        around={tabBar => (
          <Animated.View
            onLayout={({nativeEvent}) => setRoom(nativeEvent.layout.height)}
            style={[styles.top, {transform: [{translateY: collapse.shift}]}]}>
            <View onLayout={({nativeEvent}) => collapse.setHeaderHeight(nativeEvent.layout.height)}>
              {header}
            </View>
            {tabBar}
          </Animated.View>
        )}
        renderScene={scene => (
          <ScrollContext
            value={{
              contentContainerStyle: {paddingTop: room},
              scrollEventThrottle: 16,
              onScroll: ({nativeEvent}) =>
                collapse.scroll(scene.route.key, nativeEvent.contentOffset.y),
            }}>
            {renderScene(scene)}
          </ScrollContext>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {flex: 1, overflow: 'hidden'},
  top: {position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1},
});
