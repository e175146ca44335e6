import {upload} from './uploads';

jest.unmock('./uploads');

/** The files on the phone, by their address. As on Android, one with "[", "]" or "|" is never found. */
const mockFiles = new Set<string>();

jest.mock('expo-file-system', () => {
  class Entry {
    readonly uri: string;
    readonly size = 1;
    constructor(...parts: (string | Entry)[]) {
      this.uri = parts.map(part => (typeof part === 'string' ? part : part.uri)).join('/');
    }
    create() {}
    get exists() {
      return mockFiles.has(this.uri);
    }
    delete() {
      mockFiles.forEach(uri => uri.startsWith(`${this.uri}/`) && mockFiles.delete(uri));
    }
    private find() {
      if (/[[\]|]/.test(this.uri) || !mockFiles.has(this.uri)) throw new Error('No such file');
    }
    async copy(to: Entry) {
      this.find();
      mockFiles.add(to.uri);
    }
    async upload() {
      this.find();
      return {status: 200, headers: {}, body: this.uri.replace(/.*\//, '')};
    }
  }
  return {
    Directory: Entry,
    File: Entry,
    Paths: {cache: 'file:///cache', availableDiskSpace: 1},
    UploadType: {},
  };
});

test('a document is sent whatever it is called, and no copy of it stays behind', async () => {
  const picked = 'file:///picked/Invoice%5B1%5D.pdf';
  mockFiles.add(picked);
  const file = {uri: 'file:///picked/Invoice[1].pdf', name: 'Invoice[1].pdf', type: ''};
  const reply = await upload({url: 'https://x.test', headers: {}, fields: {}, file});
  expect(reply).toMatchObject({status: 200, body: 'Invoice-1-.pdf'});
  expect([...mockFiles]).toEqual([picked]);
});
