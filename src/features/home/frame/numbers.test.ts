/*
 * Checks the link's text and the short form of numbers.
 */
import {getShowMoreCta, parseNumber} from './numbers';

test.each([
  [3, undefined],
  [4, '1 more action'],
  [5, '2 more actions'],
])('of %i actions, three shown: %s', (total, link) => {
  expect(getShowMoreCta(total, 3, 'action')).toBe(link);
});

// The unit is chosen before rounding: 999.96 gets none and becomes 1000, not 1K.
test.each([
  [-4_000, '-4000'],
  [999.96, '1000'],
  [1_050, '1.1K'],
  [1_999, '2K'],
  [99_950, '100K'],
  [100_000, '1L'],
  [9_999_999, '100L'],
  [12_345_678, '1.2Cr'],
])('%d is %s', (value, text) => {
  expect(parseNumber(value)).toBe(text);
});
