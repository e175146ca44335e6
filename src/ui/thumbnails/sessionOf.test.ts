/*
 * Checks which addresses get the session's headers: web addresses of our API, and no others.
 */
import {getBaseURL} from '@/runtime/net';
import {sessionOf} from './sessionOf';

test.each([
  [`${getBaseURL()}/claims/7/photo`, true],
  ['https://pictures.test/a.png', false],
  [`https://pictures.test/?${getBaseURL()}`, false],
  ['file:///data/photo.png', false],
  ['/data/photo.png', false],
  [undefined, false],
])('%s is asked for with the session: %s', (url, withSession) => {
  expect(Boolean(sessionOf(url)?.X_TOKEN !== undefined)).toBe(withSession);
});
