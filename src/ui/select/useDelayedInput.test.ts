import {act, renderHook} from '@testing-library/react-native';
import {Throttle} from './delays';
import {useDebouncedInput, useThrottledInput} from './useDelayedInput';

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

test('a throttled function runs once a wait, with the latest arguments', () => {
  const search = jest.fn();
  const throttled = Throttle(search);
  throttled('a');
  pass(50);
  throttled('ab');
  pass(100);
  throttled('abc');
  pass(49);
  expect(search).not.toHaveBeenCalled();
  pass(1);
  expect(search.mock.calls).toEqual([['abc']]);
  pass(50);
  throttled('abcd');
  pass(200);
  expect(search.mock.calls).toEqual([['abc'], ['abcd']]);
});

test('a cleared search box shows all at once, even with an update pending', () => {
  const {result} = renderHook(() => useThrottledInput());
  act(() => result.current[1].setValue('red'));
  expect(result.current[0]).toEqual({value: 'red', delayedVal: ''});
  pass(200);
  expect(result.current[0].delayedVal).toBe('red');
  act(() => result.current[1].setValue('red s'));
  act(() => result.current[1].setValue(''));
  expect(result.current[0]).toEqual({value: '', delayedVal: ''});
  pass(1000);
  expect(result.current[0].delayedVal).toBe('');
});

test('a debounced text follows once typing has paused', () => {
  const {result} = renderHook(() => useDebouncedInput('1', 200));
  act(() => result.current[1].setValue('12'));
  pass(150);
  act(() => result.current[1].setValue('125'));
  pass(150);
  expect(result.current[0]).toEqual({value: '125', delayedVal: '1'});
  pass(50);
  expect(result.current[0].delayedVal).toBe('125');
});
