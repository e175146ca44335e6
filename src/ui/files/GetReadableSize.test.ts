/*
 * Pins the limits: 1000 still counts as bytes, and GB is the last unit.
 */
import {GetReadableSize} from './GetReadableSize';

test.each([
  [512, '512 B'],
  [1000, '1000 B'],
  [1001, '1.0 KB'],
  [1_500_000, '1.5 MB'],
  [5e12, '5000.0 GB'],
])('%s bytes are %s', (bytes, text) => expect(GetReadableSize(bytes)).toBe(text));
