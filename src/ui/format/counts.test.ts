/*
 * Checks that a count of 1 given as text takes the singular too.
 */
import {counted} from './counts';

test.each([
  [0, '0 entries'],
  [1, '1 entry'],
  ['1', '1 entry'],
  [1500, '1,500 entries'],
  ['1.5K', '1.5K entries'],
  [undefined, '-- entries'],
])('%p reads "%s"', (count, text) => expect(counted(count, 'entry', 'entries')).toBe(text));
