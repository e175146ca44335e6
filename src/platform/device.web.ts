/*
 * Describes a browser in the same shape as a phone: some facts come from the build values and the
 * Expo config, the rest are fixed. The id is made once and kept in local storage.
 */
import Constants from 'expo-constants';
import {buildValues} from './buildValues.web';
import {type DeviceFacts} from './device';

const DEVICE_ID = 'browser-device-id';

function browserId(): string {
  const known = localStorage.getItem(DEVICE_ID);
  if (known) return known;
  // Each byte is padded to two hex digits, 10 giving "0a", so an id has 32 characters.
  const made = Array.from(crypto.getRandomValues(new Uint8Array(16)), byte =>
    byte.toString(16).padStart(2, '0'),
  ).join('');
  localStorage.setItem(DEVICE_ID, made);
  return made;
}

/** To the back-end a browser is an Android phone. */
export const deviceFacts = async (): Promise<DeviceFacts> => ({
  deviceId: browserId(),
  appVersionCode: buildValues.ANDROID_APP_CODE,
  appVersionName: Constants.expoConfig?.version ?? '',
  osType: 'android',
  osVersion: '13',
  macAddress: '',
  manufacturer: 'Web',
  model: 'Browser',
  userAgent: '',
  androidApiLevel: 33,
  bundleId: Constants.expoConfig?.android?.package ?? '',
});

export const hasRoomFor = (_bytes: number): boolean => true;
