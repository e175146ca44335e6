/*
 * Checks the readable texts, and that missing or unreadable dates give none.
 */
import {readableDate} from './DateFormat';

// Months count from 0 in this constructor: 2 is March.
test.each([
  [new Date(2026, 2, 4, 21, 7), 'DATE-TIME', '4 Mar 2026, 9:07 PM'],
  ['2026-03-04', 'DATE', '4 Mar 2026'],
  [undefined, 'DATE', ''],
  [null, 'DATE', ''],
  ['soon', 'DATE', ''],
] as const)('%s as %s is "%s"', (value, type, text) =>
  expect(readableDate(value, type)).toBe(text),
);
