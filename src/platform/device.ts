import {Paths} from 'expo-file-system';
import {Platform} from 'react-native';
import DeviceInfo from 'react-native-device-info';

/** What the phone tells about itself and the installed app. */
export interface DeviceFacts {
  deviceId: string;
  appVersionCode: string;
  appVersionName: string;
  /** Spelled exactly so: the back-end chooses by it. */
  osType: 'android' | 'ios';
  osVersion: string;
  macAddress: string;
  manufacturer: string;
  model: string;
  /** Empty where the platform sends its own. */
  userAgent: string;
  androidApiLevel: number;
  bundleId: string;
}

export const deviceFacts = async (): Promise<DeviceFacts> => ({
  deviceId: await DeviceInfo.getUniqueId(),
  appVersionCode: DeviceInfo.getBuildNumber(),
  appVersionName: DeviceInfo.getVersion(),
  osType: Platform.OS === 'ios' ? 'ios' : 'android',
  osVersion: DeviceInfo.getSystemVersion(),
  macAddress: await DeviceInfo.getMacAddress(),
  manufacturer: await DeviceInfo.getManufacturer(),
  model: DeviceInfo.getModel(),
  userAgent: await DeviceInfo.getUserAgent(),
  androidApiLevel: Platform.OS === 'android' ? await DeviceInfo.getApiLevel() : -1,
  bundleId: DeviceInfo.getBundleId(),
});

/** An iPhone may not be able to tell. */
export const hasRoomFor = (bytes: number): boolean =>
  (Paths.availableDiskSpace ?? Infinity) >= bytes;
