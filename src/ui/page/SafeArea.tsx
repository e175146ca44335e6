import {type ReactNode} from 'react';
import {StatusBar, type StyleProp, View, type ViewStyle} from 'react-native';
import {type Edge, SafeAreaView} from 'react-native-safe-area-context';
import {useHasBottomTabs} from '@/runtime/remote';
import {frameColour} from './frameColour';

interface SafeAreaProps {
  /** False draws the frame without insets. */
  showSafeArea?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** What lies at the lower edge keeps clear of it by itself. */
export const upperEdges: readonly Edge[] = ['top', 'right', 'left'];

/** Keeps its content clear of notches and of the status bar. */
export function SafeArea({showSafeArea = true, style, children}: SafeAreaProps) {
  const hasBottomTabs = useHasBottomTabs();
  const frame = [{backgroundColor: frameColour(hasBottomTabs)}, style];
  return (
    <>
      <StatusBar barStyle={hasBottomTabs ? 'dark-content' : 'light-content'} />
      {showSafeArea ? (
        <SafeAreaView style={frame} edges={upperEdges}>
          {children}
        </SafeAreaView>
      ) : (
        <View style={frame}>{children}</View>
      )}
    </>
  );
}
