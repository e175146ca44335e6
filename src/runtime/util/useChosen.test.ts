import {act, renderHook} from '@testing-library/react-native';
import {useChosen} from './useChosen';

test('what is in front stays there until it goes itself, and does not come back', () => {
  const {result, rerender} = renderHook(
    ({keys}: {keys: string[]}) => useChosen(keys, 'new', 'all'),
    {initialProps: {keys: []}},
  );
  const inFrontOf = (...keys: string[]) => {
    rerender({keys});
    return result.current[0];
  };
  expect(inFrontOf('all', 'new', 'old')).toBe('new');
  act(() => result.current[1]('old'));
  expect(inFrontOf('old', 'best', 'all')).toBe('old');
  expect(inFrontOf('best', 'new', 'all')).toBe('all');
  expect(inFrontOf('best', 'old', 'all')).toBe('all');
});
