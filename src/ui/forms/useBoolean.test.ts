/*
 * Checks that toggling counts from the newest value, not from the one the handler saw when it was
 * drawn.
 */
import {act, renderHook} from '@testing-library/react-native';
import {useBoolean} from './useBoolean';

test('two toggles in one handler cancel out', () => {
  const {result} = renderHook(() => useBoolean(true));
  act(() => {
    const [, password] = result.current;
    password.toggle();
    password.toggle();
  });
  expect(result.current[0]).toBe(true);
  act(() => result.current[1].toggle());
  expect(result.current[0]).toBe(false);
});
