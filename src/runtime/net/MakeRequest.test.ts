import {inspect} from 'node:util';
import {MakeRequest} from './MakeRequest';
import {RequestFailure} from './request';

const refuse = (body: unknown) => async () => {
  throw new RequestFailure('Request failed', {status: 500, statusText: '', headers: {}, body});
};

test.each([
  [
    {message: 'No room', code: 'FULL'},
    {message: 'No room', code: 'FULL', httpStatus: 500},
  ],
  [
    {message: {en: 'No room'}, code: 'FULL'},
    {code: 'FULL', httpStatus: 500},
  ],
  [{message: null}, {httpStatus: 500}],
  ['<h1>Bad gateway</h1>', {message: 'Request failed', httpStatus: 500}],
])('of the refusal %j only a text is taken for its words', async (body, error) => {
  const result = await MakeRequest({path: 'feedback'}, {APIClient: refuse(body)});
  expect(Object.entries(result.error!).sort()).toEqual(Object.entries(error).sort());
});

test('an error tells nothing of what was sent', async () => {
  const login = {method: 'post', changes: 'nobody sees', path: 'login', body: 'secret'} as const;
  const {error} = await MakeRequest(login, {APIClient: refuse({message: 'No'})});
  expect(inspect(error)).not.toContain('secret');
});
