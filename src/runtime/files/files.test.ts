import axios, {type InternalAxiosRequestConfig} from 'axios';
import type * as FakeFiles from '@/platform/__mocks__/files';
import {UnreadableFile, upload} from '@/platform/uploads';
import {getBaseURL} from '@/runtime/net';
import {resetAllUserStores} from '@/runtime/storage';
import {setUserHeaders} from '@/runtime/stores';
import {downloadFile, fixAttachmentName, ONE_MB, uploadFile, validateAttachment} from '.';

const {disk, opened, reply, server} = jest.requireMock<typeof FakeFiles>('@/platform/files');
const LABEL = 'orders/shipments/1/label';
const refused = JSON.stringify({scenario: 'INVALID_TOKEN'});
const picked = {uri: 'content://picked/1', name: 'bill.pdf', size: 3, type: 'application/pdf'};

beforeEach(() => {
  disk.clear();
  resetAllUserStores();
  setUserHeaders({X_TOKEN: 'old', session_id: 's1'});
  // The only call that reaches the client here is the registration.
  axios.defaults.adapter = async (config: InternalAxiosRequestConfig) => ({
    status: 200,
    statusText: '',
    headers: {},
    config,
    data: {token: 'new'},
  });
});

test('a label is fetched as the seller, saved under a plain name and opened', async () => {
  server.answer = (url, {session_id, X_LOCATION_ID}) =>
    reply(200, `%PDF ${url} ${session_id} ${X_LOCATION_ID}`);
  // That nothing can show it does not undo the saving.
  expect(await downloadFile(LABEL, 'label/1?.pdf', {X_LOCATION_ID: 'L1'}, true)).toBe(true);
  expect([...disk]).toEqual([['downloads/label-1-.pdf', `%PDF ${getBaseURL()}/${LABEL} s1 L1`]]);
  expect(opened).toEqual(['downloads/label-1-.pdf']);
});

test('a label that comes after the session has ended is neither kept nor opened for the next seller', async () => {
  const before = opened.length;
  const told = jest.fn();
  for (const body of ['%PDF', '']) {
    server.answer = async () => {
      resetAllUserStores();
      return reply(200, body);
    };
    void downloadFile(LABEL, 'label.pdf', {}, true).then(told);
    await jest.advanceTimersByTimeAsync(1000);
  }
  expect([disk.size, opened.length - before, told.mock.calls]).toEqual([0, 0, []]);
});

test('the session stays home when a file lies elsewhere, and no other host can end it', async () => {
  server.answer = (_url, headers) =>
    reply(471, JSON.stringify({headers, scenario: 'INVALID_TOKEN'}));
  const answer = jest.spyOn(server, 'answer');
  expect(await downloadFile('https://files.example/a.pdf', 'a.pdf')).toBe(false);
  expect(answer.mock.calls).toEqual([['https://files.example/a.pdf', {}]]);
});

test.each([
  ['an error page', () => reply(404, '<html>')],
  ['nothing', () => reply(200, '')],
  ['the page of a network that wants a login', () => reply(200, '<html>')],
  [
    'no answer',
    () => {
      throw new Error('Network Error');
    },
  ],
])(
  '%s leaves nothing behind, and later files still go where the seller looks',
  async (_, answer) => {
    server.answer = answer;
    expect(await downloadFile(LABEL, 'a.pdf')).toBe(false);
    expect(disk.size).toBe(0);
    server.answer = () => reply(200, '%PDF');
    await downloadFile(LABEL, 'b.pdf');
    expect([...disk.keys()]).toEqual(['downloads/b.pdf']);
  },
);

test('a label that got lost on its way is fetched again by itself', async () => {
  const answers = [reply(502, '<h1>Bad Gateway</h1>'), reply(200, '%PDF')];
  server.answer = () => answers.shift()!;
  expect(await downloadFile(LABEL, 'a.pdf')).toBe(true);
});

test('a refused token is renewed, and the label still comes', async () => {
  server.answer = (_url, {X_TOKEN}) =>
    X_TOKEN === 'new' ? reply(200, '%PDF') : reply(471, refused);
  expect(await downloadFile(LABEL, 'a.pdf')).toBe(true);
  expect([...disk]).toEqual([['downloads/a.pdf', '%PDF']]);
});

test('a picture comes as text; any other text is none', async () => {
  expect(await downloadFile('data:image/png;base64,aGk=', 'a.png', {}, false, true)).toBe(true);
  expect(await downloadFile('aGk=', 'b.png', {}, false, true)).toBe(false);
  expect([...disk]).toEqual([['downloads/a.png', 'hi']]);
});

test('an upload goes out as picked, with its progress, and brings back the answer', async () => {
  jest.mocked(upload).mockImplementationOnce(async ({onProgress}) => {
    onProgress?.(0.5);
    return {status: 200, headers: {}, body: '{"id":7}'};
  });
  const onProgress = jest.fn();
  const sent = uploadFile(
    '/support/attachments',
    picked,
    {a: 'b'},
    {uploadFileName: 'बिल ₹.pdf'},
    onProgress,
  );
  expect(await sent).toEqual({response: {id: 7}});
  expect(onProgress).toHaveBeenCalledWith(0.5);
  expect(upload).toHaveBeenCalledWith(
    expect.objectContaining({
      url: `${getBaseURL()}/support/attachments`,
      file: {uri: 'content://picked/1', name: 'bill.pdf', type: 'application/pdf'},
      fields: {a: 'b'},
      headers: expect.objectContaining({
        session_id: 's1',
        uploadFileName: encodeURIComponent('बिल ₹.pdf'),
      }),
    }),
  );
});

test('an upload with a refused token is sent again with the new one', async () => {
  jest
    .mocked(upload)
    .mockImplementation(async ({headers}) =>
      headers.X_TOKEN === 'new'
        ? {status: 200, headers: {}, body: ''}
        : {status: 471, headers: {}, body: refused},
    );
  expect(await uploadFile('/support/attachments', picked)).toEqual({response: undefined});
});

test.each<[string, typeof upload]>([
  [
    'on a dead line',
    ({signal}) => new Promise((_, reject) => signal?.addEventListener('abort', reject)),
  ],
  [
    'on its way',
    async () => {
      throw new Error('Network Error');
    },
  ],
  ['to a hotspot that wants a login', async () => ({status: 200, headers: {}, body: '<html>'})],
])('a photo that got lost %s is sent once more by itself', async (_, loses) => {
  jest.mocked(upload).mockImplementationOnce(loses);
  jest.mocked(upload).mockResolvedValueOnce({status: 200, headers: {}, body: '{"id":7}'});
  const sent = uploadFile('/a', picked);
  await jest.advanceTimersByTimeAsync(30_000);
  expect(await sent).toEqual({response: {id: 7}});
});

test('a photo that takes its time goes out once, as long as more of it is on its way', async () => {
  const send = jest.mocked(upload);
  send.mockClear();
  send.mockImplementationOnce(async ({signal, onProgress}) => {
    for (let sent = 0.2; sent < 1; sent += 0.2) {
      await new Promise(resolve => setTimeout(resolve, 10_000));
      if (signal?.aborted) throw new Error('Ended');
      onProgress?.(sent);
    }
    return {status: 200, headers: {}, body: '{"id":7}'};
  });
  const sent = uploadFile('/a', picked);
  await jest.advanceTimersByTimeAsync(41_000);
  expect(await sent).toEqual({response: {id: 7}});
  expect(send).toHaveBeenCalledTimes(1);
});

test('what went wrong with an upload is told apart', async () => {
  const answer = jest.mocked(upload);
  answer.mockRejectedValueOnce(new UnreadableFile('refused'));
  expect(await uploadFile('/a', picked)).toEqual({error: 'PERMISSION_DENIED'});
  answer.mockResolvedValueOnce({status: 413, headers: {}, body: 'too large'});
  expect(await uploadFile('/a', picked)).toMatchObject({error: {status: 413, body: 'too large'}});
  expect(await uploadFile('/a', undefined)).toEqual({error: 'Failed'});
});

test('a picked file is checked and named as the back-end takes it', async () => {
  const file = {name: 'a.b.c.pdf', size: 15_360_001};
  expect(await validateAttachment(file, 15_360_000)).toBe(
    'Attachment size must NOT be more than 15.4 MB',
  );
  expect((await validateAttachment({name: 'bill', size: ONE_MB + 1}, ONE_MB)).split('\n')).toEqual([
    'Attachment size must NOT be more than 1.02 MB',
    expect.stringContaining('Unsupported filename.'),
  ]);
  expect(await validateAttachment({name: 'a.pdf', size: ONE_MB}, ONE_MB)).toBe('');
  fixAttachmentName(file);
  expect(file.name).toBe('a_b_c.pdf');
});
