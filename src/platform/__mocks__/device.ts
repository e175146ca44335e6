import {type DeviceFacts} from '../device';

export const deviceFacts = async (): Promise<DeviceFacts> => ({
  deviceId: 'test-device',
  appVersionCode: '210',
  appVersionName: '21.0.0',
  osType: 'android',
  osVersion: '13.0.1',
  macAddress: '02:00:00:00:00:00',
  manufacturer: 'Maker',
  model: 'Model 5',
  userAgent: 'test',
  androidApiLevel: 33,
  bundleId: 'test.orvanta.stallwick',
});

export const hasRoomFor = (_bytes: number): boolean => true;
