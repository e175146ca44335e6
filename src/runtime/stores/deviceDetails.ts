import {deviceFacts, type DeviceFacts} from '@/platform/device';
import {md5} from '@/platform/digests';
import {createDevicePersistedStore, getDeviceStorage} from '@/runtime/storage';
import {isRecord} from '@/runtime/util';

export interface DeviceDetails extends DeviceFacts {
  /** Names the installation to the back-end, where the phone's own id stays unknown. */
  hashedDeviceId: string;
}

/** Empty until the first start has asked the phone; then what the last start found. */
export const deviceDetailsStore = createDevicePersistedStore<Partial<DeviceDetails>>({
  storageKey: 'DEVICE_DETAILS',
  initialState: {},
});

export const getDeviceDetails = (): Partial<DeviceDetails> => deviceDetailsStore.getState();
export const setDeviceDetails = (details: DeviceDetails): void =>
  deviceDetailsStore.setState(details, true);

/** Asks the phone afresh. */
export async function collectDeviceDetails(): Promise<DeviceDetails> {
  const facts = await deviceFacts();
  return {...facts, hashedDeviceId: md5(facts.deviceId)};
}

/** Label of the over-the-air update that runs. */
export function getCodePushVersion(): string {
  try {
    const update = getDeviceStorage({key: 'CODEPUSH_DETAILS'});
    return isRecord(update) && typeof update.label === 'string' ? update.label : 'v0';
  } catch {
    return 'vE';
  }
}
