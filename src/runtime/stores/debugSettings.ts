import {getDeviceStorage, setDeviceStorage} from '@/runtime/storage';
import {isRecord} from '@/runtime/util';

/** Switches of the debug menu; a change counts from the next start. */
export interface DebugSettings {
  showTrackingEvents?: boolean;
  apiLoggerLevelVerbose?: boolean;
  graphqlLogger?: boolean;
}

const stored = getDeviceStorage({key: 'DEBUG_SETTINGS'});

export const debugSettings: DebugSettings = isRecord(stored) ? stored : {};

export const updateDebugSettings = (data: DebugSettings): void =>
  setDeviceStorage({key: 'DEBUG_SETTINGS', data});
