import {matchesWords} from './matchesWords';

test.each([
  ['red shirt', 'Shirt, Red', true],
  ['red shirt', 'Red', false],
  ['  RED ', 'red', true],
  ['', 'anything', true],
])('"%s" in "%s"', (query, label, found) => expect(matchesWords(query, label)).toBe(found));
