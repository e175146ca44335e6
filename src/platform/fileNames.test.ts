/*
 * Checks both replacements; the "%5B" already in the address stays, since "%" itself is not
 * replaced.
 */
import {storableName, strictAddress} from './fileNames';

test('files and addresses with signs that Android refuses can be sent all the same', () => {
  expect(storableName('Invoice[1] a/b|c.pdf')).toBe('Invoice-1- a-b-c.pdf');
  expect(strictAddress('https://x.test/a b[1]%5B.jpg?w=1|2')).toBe(
    'https://x.test/a%20b%5B1%5D%5B.jpg?w=1%7C2',
  );
});
