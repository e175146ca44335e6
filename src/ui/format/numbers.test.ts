/*
 * Pins the number helpers at their edges: missing values, half-typed input, signs, and numbers
 * just below the next unit.
 */
import {addCommas, interpolateValue, isNumber, isNumeric, readableNum, round} from './numbers';

test.each([
  [1234567, '12,34,567'],
  [123, '123'],
  [-1234.5, '-1,234.5'],
  ['1000.00', '1,000.00'],
  ['12.', '12'],
  [' 1500 ', '1,500'],
  ['abc', ''],
  [1e21, '1e+21'],
  [undefined, ''],
  [null, ''],
])('addCommas(%p) is %p', (value, text) => expect(addCommas(value)).toBe(text));

test.each([
  [950, {}, '950'],
  [1500, {}, '1.5K'],
  [99950, {}, '100K'],
  [250000, {}, '2.5L'],
  [123456789, {}, '12.3Cr'],
  [1234567890123, {}, '1,23,456.8Cr'],
  [-1500, {}, '-1.5K'],
  ['2500', {}, '2.5K'],
  [1234.56, {decimal: 2}, '1.23K'],
  [5000, {threshold: 9999}, '5,000'],
  [12000, {threshold: 9999}, '12K'],
  [-20000, {threshold: 9999}, '-20,000'],
  [undefined, {}, ''],
  ['', {}, ''],
])('readableNum(%p, %p) is %p', (value, options, text) =>
  expect(readableNum(value, options)).toBe(text),
);

// Empty text and "12." pass because a field goes through them while the seller types; a third
// decimal fails under the default limit of two.
test.each([
  ['12.34', undefined, undefined, true],
  ['12.345', undefined, undefined, false],
  ['-5', 2, false, false],
  ['12.5', 0, undefined, false],
  [' 7 ', undefined, undefined, true],
  ['', undefined, undefined, true],
  ['12.', undefined, undefined, true],
  ['1e3', undefined, undefined, false],
])('isNumber(%p, %p, %p) is %p', (value, decimals, allowNegative, passes) =>
  expect(isNumber(value, decimals, allowNegative)).toBe(passes),
);

test('a missing count is not numeric, 0 is', () => {
  expect([undefined, null, 0].map(isNumeric)).toEqual([false, false, true]);
});

test('halves round upwards', () => {
  // 1.25 is scaled to 12.5, rounded to 13 and scaled back to 1.3.
  expect([round(-2.5, 0), round(1.25, 1)]).toEqual([-2, 1.3]);
});

test('interpolation stays between its two points', () => {
  const at = (x: number) => interpolateValue(x, [-2, 10], [20, 48]);
  // 4 lies 6 of 12 steps along, so half of the 28 between 20 and 48 is added: 34.
  expect([at(-5), at(4), at(12)]).toEqual([20, 34, 48]);
});
