/*
 * Checks the link's text at the limit, for one and for several.
 */
import {getShowMoreCta} from './getShowMoreCta';

test.each([
  [3, undefined],
  [4, '1 more action'],
  [5, '2 more actions'],
])('of %i actions, three shown: %s', (total, link) => {
  expect(getShowMoreCta(total, 3, 'action')).toBe(link);
});
