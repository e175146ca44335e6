import {md5 as md5Bytes, sha1 as sha1Bytes} from '@noble/hashes/legacy.js';
import {bytesToHex, utf8ToBytes} from '@noble/hashes/utils.js';

// Synchronous, since an event needs its id before the call that reports it returns.
export const md5 = (text: string): string => bytesToHex(md5Bytes(utf8ToBytes(text)));
export const sha1 = (text: string): string => bytesToHex(sha1Bytes(utf8ToBytes(text)));
