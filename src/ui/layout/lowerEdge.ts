import {NavigationContext, NavigationRouteContext} from '@react-navigation/native';
import {createContext, useContext} from 'react';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {useHasBottomTabs} from '@/runtime/remote';

/** Of the row of tabs, above the phone's own inset. */
export const TAB_BAR_HEIGHT = 56;

/**
 * What lies over the lower edge of a part of the screen: the app's tab bar, only the phone's own, or
 * nothing, where what stands below keeps clear of them. Given to a whole area, "tabBar" goes for its
 * first screen, and only in the look that has the bar.
 */
export const LowerEdge = createContext<'tabBar' | 'phone' | 'nothing'>('phone');

export function useLowerEdge() {
  const edge = useContext(LowerEdge);
  const hasBottomTabs = useHasBottomTabs();
  const route = useContext(NavigationRouteContext);
  const navigation = useContext(NavigationContext);
  const isFurtherIn =
    navigation?.getParent() && navigation.getState().routeNames[0] !== route?.name;
  return edge === 'tabBar' && (isFurtherIn || !hasBottomTabs) ? 'phone' : edge;
}

/** How high what lies over the lower edge reaches. */
export function useRoomBelow(): number {
  const inset = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
  return {tabBar: inset + TAB_BAR_HEIGHT, phone: inset, nothing: 0}[useLowerEdge()];
}

/**
 * The style of a scrolling content with room at its end, so that the last row can be seen and pressed
 * above what lies over the lower edge.
 */
export function useRoomAtEnd(content: StyleProp<ViewStyle>): StyleProp<ViewStyle> {
  const room = useRoomBelow();
  const {
    padding = 0,
    paddingVertical = padding,
    paddingBottom = paddingVertical,
  } = StyleSheet.flatten(content) ?? {};
  return [content, typeof paddingBottom === 'number' && {paddingBottom: paddingBottom + room}];
}
