import {act, renderHook} from '@testing-library/react-native';
import {useChanges} from './useChanges';

test('what is typed after two saves without an answer comes back, whichever has arrived', () => {
  const {result: form} = renderHook(() => useChanges({price: '100'}));
  const type = (price: string) => act(() => form.current.change('price', price));
  for (const price of ['110', '120']) {
    type(price);
    act(() => form.current.markSent());
  }
  type('130');
  const comesBackOver = (price: string) =>
    renderHook(() => useChanges({price}, form.current.changes)).result.current.isChanged;
  expect(['100', '110', '120', '999'].map(comesBackOver)).toEqual([true, true, true, false]);
});
