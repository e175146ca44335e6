import {copyFileSync, mkdirSync, writeFileSync} from 'node:fs';
import {type Phone} from '../Phone';

export const pathOf = (uri: string) => decodeURI(uri).replace('file://', '').replace(/\/$/, '');

/** What takes up room. A full phone refuses it, and may leave an empty file behind. */
export const disk = (phone: Phone) => ({
  write(path: string, data: string | Uint8Array) {
    writeFileSync(path, phone.isFull ? '' : data);
    if (phone.isFull) throw new Error('ENOSPC: no space left on device');
  },
  copy(from: string, to: string) {
    copyFileSync(from, to);
    if (phone.isFull) this.write(to, '');
  },
  makeFolder(path: string) {
    mkdirSync(path, {recursive: true});
  },
});
