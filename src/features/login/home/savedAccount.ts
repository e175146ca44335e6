import {getDeviceStorage, setDeviceStorage} from '@/runtime/storage';
import {isRecord} from '@/runtime/util';

const key = 'SAVED_USER_PREFS';

export interface SavedAccount {
  name?: string;
  /** The server sends one at each check of the password. */
  asksForCode?: boolean;
}

export function readAccount(): SavedAccount | undefined {
  const saved = getDeviceStorage({key});
  return isRecord(saved) ? saved : undefined;
}

export function keepAccount(data: SavedAccount): void {
  try {
    setDeviceStorage({key, data});
  } catch {
    // The next login starts with an empty field; this one goes on.
  }
}
