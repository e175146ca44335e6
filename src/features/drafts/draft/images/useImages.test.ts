import {renderHook} from '@testing-library/react-native';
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

test('a photo that was never saved gives way to one that has come to its place since', () => {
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
});
