/*
 * Lets the app work on real files in the phone's folder under the names that the library's native
 * side has. Handles keep a URI and work out the path anew at each use, so a handle follows its
 * file once `move` has changed the URI. Uploads and downloads go through `phone.fetch` and hold
 * the whole content in memory. Android and iPhone part ways in which addresses they take, in what
 * an upload needs of the disk and in how it fails.
 */
import {once} from 'node:events';
import {existsSync, mkdirSync, readFileSync, renameSync, rmSync, statSync} from 'node:fs';
import {basename, join} from 'node:path';
import {type RunningApp} from '../RunningApp';
import {disk, pathOf} from './disk';
import {SharedObject} from './expo';
import {constants, type Modules} from './modules';

interface UploadOptions {
  httpMethod: string;
  headers: Record<string, string>;
  parameters: Record<string, string>;
  fieldName: string;
  mimeType: string;
  /**
   * Left out, it counts as background, since `start` compares with 'foreground' alone.
   */
  sessionType?: 'background' | 'foreground';
}

/** The phone's files, as `expo-file-system` reaches them. */
export function files({phone}: RunningApp): Modules {
  const room = disk(phone);

  class Stored {
    constructor(public uri: string) {}
    validatePath() {}
    get path() {
      // A raw space is refused on Android: `file:/a b.txt` throws, `file:/a%20b.txt` goes on to
      // `pathOf`. Whatever reads `path` can throw this, even `exists` and `size`.
      const isRefused = phone.system === 'android' && /[\s"<>\\^`{|}[\]]/.test(this.uri);
      if (isRefused) throw new Error(`Illegal character in ${this.uri}`);
      return pathOf(this.uri);
    }
    get exists() {
      return existsSync(this.path);
    }
    delete() {
      // Without `force` a missing path throws.
      rmSync(this.path, {recursive: true});
    }
  }

  class FileSystemDirectory extends Stored {
    create({intermediates = false, idempotent = false} = {}) {
      // For a folder that exists, `idempotent` skips the call; without it `mkdirSync` throws,
      // unless `intermediates` makes it recursive.
      if (!idempotent || !this.exists) mkdirSync(this.path, {recursive: intermediates});
    }
  }

  class FileSystemFile extends Stored {
    get size() {
      return this.exists ? statSync(this.path).size : null;
    }
    async copy(to: Stored) {
      room.copy(this.path, to.path);
    }
    async move(to: Stored) {
      // The URI changes after the rename, so a failed move leaves the handle at the old place.
      renameSync(this.path, to.path);
      this.uri = to.uri;
    }
  }

  class FileSystemUploadTask extends SharedObject {
    private readonly line = new AbortController();
    cancel() {
      this.line.abort();
    }
    async start(url: string, file: Stored, options: UploadOptions) {
      const {httpMethod: method, headers, parameters, fieldName, mimeType: type} = options;
      const content = readFileSync(file.path);
      // This comes before the request: if the form can't be written, nothing is sent.
      if (phone.system === 'ios') this.writeForm(content);
      const body = new FormData();
      Object.entries(parameters).forEach(([name, value]) => body.append(name, value));
      body.append(fieldName, new Blob([content], {type}), basename(file.path));
      const {signal} = this.line;
      const sending = phone.fetch(url, {method, headers, body, signal}).then(async reply => ({
        status: reply.status,
        headers: Object.fromEntries(reply.headers),
        body: await reply.text(),
      }));
      // In the background an iPhone tries on for days, until the app gives it up.
      if (phone.system === 'ios' && options.sessionType !== 'foreground') {
        // A failed upload is held back here until `cancel`. `aborted` is asked first because the
        // event does not come a second time. Then `sending` itself is returned, so the caller gets
        // the first error.
        await sending.catch<unknown>(() => signal.aborted || once(signal, 'abort'));
      }
      return sending;
    }
    /** An iPhone puts the form together on its disk, and sends it from there. */
    private writeForm(content: Uint8Array) {
      const form = join(room.folder('cache/uploads'), crypto.randomUUID());
      try {
        room.write(form, content);
      } finally {
        rmSync(form);
      }
    }
  }

  async function downloadFileAsync(url: string, {path}: Stored) {
    const reply = await phone.fetch(url);
    // Checked before the write, so a refused download leaves what lies at `path` as it was.
    if (!reply.ok)
      throw new Error(`Unable to download a file: response has status ${reply.status}`);
    room.writeWhole(path, new Uint8Array(await reply.arrayBuffer()));
    return phone.system === 'android' ? `file:${path}` : `file://${path}`;
  }

  return {
    FileSystem: {
      ...constants({
        cacheDirectory: `file://${room.folder('cache')}/`,
        documentDirectory: `file://${room.folder('documents')}/`,
      }),
      // A getter, so that each read follows `phone.isFull`; spreading this object into another
      // would freeze the number.
      get availableDiskSpace() {
        return phone.isFull ? 0 : 1e9;
      },
      ...{FileSystemDirectory, FileSystemFile, FileSystemUploadTask, downloadFileAsync},
    },
  };
}
