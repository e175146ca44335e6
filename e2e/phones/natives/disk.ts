import {copyFileSync, mkdirSync, rmSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import {type Phone} from '../Phone';

export const pathOf = (uri: string) =>
  decodeURIComponent(uri)
    .replace(/^file:\/\//, '')
    .replace(/\/$/, '');

/** What takes up room. A full phone refuses it, and may leave half a file behind. */
export const disk = (phone: Phone) => ({
  write(path: string, data: string | Uint8Array) {
    writeFileSync(path, phone.isFull ? data.slice(0, data.length / 2) : data);
    if (phone.isFull) throw new Error('ENOSPC: no space left on device');
  },
  /** As far as the phone sees to it: an iPhone has such a file whole or not at all. */
  writeWhole(path: string, data: string | Uint8Array) {
    try {
      this.write(path, data);
    } catch (error) {
      if (phone.system === 'ios') rmSync(path);
      throw error;
    }
  },
  /** An iPhone's copy takes no room of its own. */
  copy(from: string, to: string) {
    copyFileSync(from, to);
    if (phone.isFull && phone.system === 'android') this.write(to, '');
  },
  folder(name: string): string {
    const path = join(phone.folder, name);
    mkdirSync(path, {recursive: true});
    return path;
  },
});
