import {type ReactNode} from 'react';
import {SafeAreaProvider} from 'react-native-safe-area-context';

const metrics = {
  frame: {x: 0, y: 0, width: 390, height: 844},
  insets: {top: 0, right: 0, bottom: 0, left: 0},
};

/** The screen that a piece of the kit is tested on: `render(<Piece />, {wrapper: Phone})`. */
export const Phone = ({children}: {children: ReactNode}) => (
  <SafeAreaProvider initialMetrics={metrics}>{children}</SafeAreaProvider>
);
