import {setUserHeaders} from '@/runtime/stores';
import {apiPath, getBaseURL, mobileApiTarget, RequestFailure, serverWords} from '.';
import {masked} from './logger';

test.each([
  ['OD-1', 'orders/OD-1/label'],
  ['a/b?c=d#e', 'orders/a%2Fb%3Fc%3Dd%23e/label'],
  ['..', 'orders/%252E%252E/label'],
])('the id %s stays one segment of the path', (id, path) => {
  expect(apiPath`orders/${id}/label`).toBe(path);
});

test.each([
  ['orders/1/label', true],
  ['/orders/1/label', true],
  [`${getBaseURL()}/orders/1/label`, true],
  [`${getBaseURL()}/orders/1/label`.replace(/v\d+/, 'v3'), true],
  [`https://files.example/x?u=${getBaseURL()}`, false],
  [`${getBaseURL()}.evil.example/x`, false],
  [`${getBaseURL()}/../other`, false],
])('%s gets the session: %s', (address, isOurs) => {
  setUserHeaders({session_id: 's1'});
  expect('session_id' in mobileApiTarget(address).headers).toBe(isOurs);
});

test('the log shows no secret, in whatever form it travels', () => {
  const log = JSON.stringify(
    masked([
      {X_TOKEN: 'secret', session_id: 'secret', other: 'kept'},
      'user_name=demo&password=secret&otp=secret',
      '{"recovery_id":"secret","new_password":"secret"}',
      {data: [{token: 'secret'}]},
    ]),
  );
  expect(log).not.toContain('secret');
  expect(log).toContain('kept');
  expect(log).toContain('demo');
});

const tooLarge = {status: 413, statusText: '', headers: {}, body: {message: 'Too large'}};

test.each([
  [new TypeError('Failed to fetch'), 'Please retry.'],
  [{...tooLarge, body: '<html>'}, 'Please retry.'],
  ['PERMISSION_DENIED', 'Please retry.'],
  [tooLarge, 'Too large'],
  [new RequestFailure('Upload refused', tooLarge), 'Too large'],
  [{message: 'Price is locked'}, 'Price is locked'],
])('of %p a seller reads "%s"', (failure, text) => {
  expect(serverWords(failure, 'Please retry.')).toBe(text);
});
