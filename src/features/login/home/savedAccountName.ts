import {getDeviceStorage, setDeviceStorage} from '@/runtime/storage';
import {isRecord} from '@/runtime/util';

const key = 'SAVED_USER_PREFS';

export function readAccountName(): {name?: string} | undefined {
  const saved = getDeviceStorage({key});
  return isRecord(saved) ? saved : undefined;
}

export function keepAccountName(name: string): void {
  try {
    setDeviceStorage({key, data: {name}});
  } catch {
    // The next login starts with an empty field; this one goes on.
  }
}
