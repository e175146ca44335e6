import {Children, type ComponentType, isValidElement, type ReactNode} from 'react';
import {
  type ColorValue,
  StatusBar,
  type StatusBarStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import {type Edge, SafeAreaView} from 'react-native-safe-area-context';
import {useHasBottomTabs} from '@/runtime/remote';
import {OvColors} from '../theme/colours';
import {frameColour} from './frameColour';

interface SafeAreaProps {
  /** False draws the frame without insets. */
  showSafeArea?: boolean;
  edges?: readonly Edge[];
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

interface UnifiedSafeAreaProps extends SafeAreaProps {
  backgroundColor?: ColorValue;
  statusBarStyle?: StatusBarStyle;
}

const ALL_EDGES: readonly Edge[] = ['top', 'right', 'left', 'bottom'];
const PAGE_EDGES: readonly Edge[] = ['right', 'top', 'left'];

const isWebView = (child: ReactNode) => {
  if (!isValidElement(child) || typeof child.type === 'string') return false;
  const {displayName, name} = child.type as ComponentType;
  return `${displayName} ${name}`.includes('WebView');
};

/**
 * Keeps its content clear of notches and bars. The bottom inset is white whatever the page's colour,
 * as the tab bar is, unless a web page fills the frame.
 */
export function UnifiedSafeArea({
  showSafeArea = true,
  edges = ALL_EDGES,
  style = styles.frame,
  backgroundColor,
  statusBarStyle,
  children,
}: UnifiedSafeAreaProps) {
  const hasBottomTabs = useHasBottomTabs();
  const frame = [style, {backgroundColor: backgroundColor ?? frameColour(hasBottomTabs)}];
  const hasWhiteBottom = edges.includes('bottom') && !Children.toArray(children).some(isWebView);
  const framedEdges = hasWhiteBottom ? edges.filter(edge => edge !== 'bottom') : edges;
  return (
    <>
      <StatusBar barStyle={statusBarStyle ?? (hasBottomTabs ? 'dark-content' : 'light-content')} />
      {showSafeArea ? (
        <SafeAreaView style={frame} edges={framedEdges}>
          {children}
        </SafeAreaView>
      ) : (
        <View style={frame}>{children}</View>
      )}
      {showSafeArea && hasWhiteBottom && (
        <SafeAreaView edges={['bottom']} style={styles.bottomInset} />
      )}
    </>
  );
}

export function SafeArea({edges = PAGE_EDGES, style, ...rest}: SafeAreaProps) {
  return (
    <UnifiedSafeArea
      {...rest}
      edges={edges}
      style={style}
      backgroundColor={StyleSheet.flatten(style)?.backgroundColor}
    />
  );
}

const styles = StyleSheet.create({
  frame: {flex: 1},
  bottomInset: {backgroundColor: OvColors.White},
});
