import {type SecureStore} from '@/platform/secureStore';
import {parseJson} from '@/runtime/util';
import {deviceInstance} from './instances';

function checked(key: string): string {
  if (!key) throw new Error('key not provided for setting device storage');
  return key;
}

function read(instance: SecureStore, key: string): unknown {
  const text = instance.get(checked(key));
  return text === undefined ? undefined : parseJson(text, null);
}

/** A value kept on the device: absent when never written, null when it cannot be read. */
export const getDeviceStorage = ({key}: {key: string}): unknown => read(deviceInstance, key);

export function setDeviceStorage({key, data}: {key: string; data: unknown}): void {
  checked(key);
  try {
    deviceInstance.set(key, JSON.stringify(data));
  } catch (cause) {
    throw new Error(`Error while trying to set device storage for key ${key}`, {cause});
  }
}

export const deleteFromDeviceStorage = ({key}: {key: string}): void => deviceInstance.delete(key);
