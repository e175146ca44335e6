import {act, renderHook} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {Keyboard} from 'react-native';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {useDimensions} from './useDimensions';

const metrics = {
  frame: {x: 0, y: 0, width: 390, height: 844},
  insets: {top: 47, right: 0, bottom: 34, left: 0},
};
const wrapper = ({children}: {children: ReactNode}) => (
  <SafeAreaProvider initialMetrics={metrics}>{children}</SafeAreaProvider>
);

test('the keyboard covers the bottom inset', () => {
  const onShow: (() => void)[] = [];
  jest.spyOn(Keyboard, 'addListener').mockImplementation((event, listener) => {
    if (event === 'keyboardDidShow') onShow.push(listener as () => void);
    return {remove() {}} as ReturnType<typeof Keyboard.addListener>;
  });
  const useBottomInsets = () => {
    const [aware] = useDimensions();
    const [unaware] = useDimensions({isKeyboardAware: false});
    return [aware.safeAreaInsets.bottom, unaware.safeAreaInsets.bottom];
  };
  const {result} = renderHook(useBottomInsets, {wrapper});
  expect(result.current).toEqual([34, 34]);

  act(() => onShow.forEach(show => show()));
  expect(result.current).toEqual([0, 34]);
});
