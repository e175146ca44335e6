import type * as FakeFiles from '@/platform/__mocks__/files';
import {downloadFile} from '.';

const {brokenFolders, disk, reply, server} = jest.requireMock<typeof FakeFiles>('@/platform/files');

// In a file of its own: a folder that failed stays given up.
test('a folder that takes no file is given up for one that does; a picture is not hidden there', async () => {
  server.answer = () => reply(200, '%PDF');
  const download = (name: string) => downloadFile('orders/shipments/1/label', name);
  brokenFolders.add('downloads');
  expect(await downloadFile('data:image/png;base64,aGk=', 'a.png', {}, false, true)).toBe(false);
  expect(await download('a.pdf')).toBe(true);
  brokenFolders.clear();
  await download('b.pdf');
  expect([...disk.keys()]).toEqual(['cache/a.pdf', 'cache/b.pdf']);
});
