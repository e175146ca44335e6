import type {ReactNode} from 'react';
import {type Edge, SafeAreaView} from 'react-native-safe-area-context';
import {useHasBottomTabs} from '@/runtime/remote';
import {frameColour} from './frameColour';
import {useSafeAreaColor} from './SafeAreaColor';

interface DynamicSafeAreaProps {
  children?: ReactNode;
  /** Without it the colour of the current look. */
  forcedColor?: string;
  edges?: readonly Edge[];
}

/** Keeps its content clear of the phone's bars, in one colour with them. */
export function DynamicSafeArea({
  children,
  forcedColor,
  edges = ['top', 'right', 'left', 'bottom'],
}: DynamicSafeAreaProps) {
  const hasBottomTabs = useHasBottomTabs();
  return (
    <SafeAreaView
      edges={edges}
      style={{flex: 1, backgroundColor: forcedColor || frameColour(hasBottomTabs)}}>
      {children}
    </SafeAreaView>
  );
}

export function HomePageSafeArea({children}: {children?: ReactNode}) {
  const {safeAreaColor} = useSafeAreaColor();
  return (
    <DynamicSafeArea forcedColor={safeAreaColor} edges={['top', 'right', 'left']}>
      {children}
    </DynamicSafeArea>
  );
}
