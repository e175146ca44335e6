import {act, renderHook} from '@testing-library/react-native';
import {type DraftSchema} from '../../shared/requests';
import {type ImageChanges, useImages} from './useImages';

const draftWith = (...pictures: string[]) => {
  const places = pictures.map((image_value, place) => ({
    type: 'IMAGE',
    widget_order: place,
    image_value,
  }));
  return {attributes: {IMAGE_ATTRIBUTES: places}} as unknown as DraftSchema;
};

test('a photo that was never saved gives way to one that somebody else has put there since', () => {
  const kept = {
    source: 'CATALOG',
    answers: {0: 'own front', 1: 'own back'},
    over: {0: ['front'], 1: ['back']},
  } satisfies ImageChanges;
  const {result, rerender} = renderHook((draft: DraftSchema | null) => useImages(draft, kept), {
    initialProps: null,
  });
  rerender(draftWith('front', 'another back'));
  expect(result.current.slots.map(({image_value}) => image_value)).toEqual([
    'own front',
    'another back',
  ]);
  act(() => result.current.markSent());
  act(() => result.current.put(result.current.slots[0], 'newest front'));
  expect(result.current.changes?.over[0]).toEqual(['front', 'own front']);
});
