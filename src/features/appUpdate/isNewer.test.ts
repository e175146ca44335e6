/*
 * Pins down the comparison: places count as numbers (10 beats 9), absent places as zero, and a
 * non-numeric part leaves only inequality.
 */
import {isNewer} from './isNewer';

test.each([
  ['21.0.1', '21.0.0', true],
  ['21.10', '21.9.4', true],
  ['21.0', '21.0.0', false],
  ['20.9.9', '21.0.0', false],
  ['21.0.0', '21.0.0', false],
  ['21.0.0-beta', '21.0.0', true],
])('%s in the store is an update of %s: %p', (inStore, installed, expected) => {
  expect(isNewer(inStore, installed)).toBe(expected);
});
