import {existsSync, mkdirSync, rmSync} from 'node:fs';
import {join} from 'node:path';
import {type RunningApp} from '../RunningApp';
import {pathOf} from './disk';
import {constants, type Modules} from './modules';

class Stored {
  constructor(readonly uri: string) {}
  validatePath() {}
  get exists() {
    return existsSync(pathOf(this.uri));
  }
  delete() {
    rmSync(pathOf(this.uri), {recursive: true});
  }
}

class Directory extends Stored {
  create() {
    mkdirSync(pathOf(this.uri), {recursive: true});
  }
}

/** The phone's files, as the native sides of the libraries behind `platform` keep them. */
export function files({phone}: RunningApp): Modules {
  const folder = (name: string) => `file://${join(phone.folder, name)}/`;
  return {
    FileSystem: {
      ...constants({cacheDirectory: folder('cache'), documentDirectory: folder('documents')}),
      FileSystemDirectory: Directory,
      FileSystemFile: Stored,
    },
  };
}
