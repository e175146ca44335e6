import type * as FakeFiles from '@/platform/__mocks__/files';
import {downloadFile} from '.';

const {brokenFolders, disk, reply, server} = jest.requireMock<typeof FakeFiles>('@/platform/files');

const download = (name: string) => downloadFile('orders/shipments/1/label', name);

beforeEach(() => {
  disk.clear();
  server.answer = () => reply(200, '%PDF');
});

test('once a full phone has room again, labels lie where the seller looks', async () => {
  brokenFolders.add('downloads').add('cache');
  expect(await download('a.pdf')).toBe(false);
  brokenFolders.clear();
  await download('b.pdf');
  expect([...disk.keys()]).toEqual(['downloads/b.pdf']);
});

// The last one here: a folder that failed stays given up.
test('a folder that takes no file is given up for one that does; a picture is not hidden there', async () => {
  brokenFolders.add('downloads');
  expect(await downloadFile('data:image/png;base64,aGk=', 'a.png', {}, false, true)).toBe(false);
  expect(await download('a.pdf')).toBe(true);
  brokenFolders.clear();
  await download('b.pdf');
  expect([...disk.keys()]).toEqual(['cache/a.pdf', 'cache/b.pdf']);
});
