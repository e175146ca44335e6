/*
 * Checks image addresses at a pixel ratio of 3: the default 100 layout units become 300 pixels,
 * and 50 become 150.
 */
import {PixelRatio} from 'react-native';
import {getUrl} from './getUrl';

test('an image address gets the size in pixels; without a quality its query goes', () => {
  jest.spyOn(PixelRatio, 'get').mockReturnValue(3);
  const template = 'https://img.test/{@width}/{@height}/x.jpg?q={@quality}';
  expect(getUrl(template)).toBe('https://img.test/300/300/x.jpg');
  expect(getUrl(template, {quality: 70, width: 50, height: 50})).toBe(
    'https://img.test/150/150/x.jpg?q=70',
  );
  expect(getUrl()).toBe('');
});
