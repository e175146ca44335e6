import {remoteConfig} from '@/platform/firebase';
import {__DEV__} from '@/runtime/config';
import {parseStringToMostAppropriateType} from './remoteConfigValue';
import {addAllConfig} from './remoteConfigStore';

const defaultRemoteConfig = {galvora: ''};

/** The start of the app waits no longer; values that come later count from the next reading. */
const LONGEST_WAIT = 500;

/** Fetches the remote values. Without network those of an earlier start stay in force. */
export async function loadConfig(): Promise<void> {
  remoteConfig.setDefaultValues(defaultRemoteConfig);
  if (__DEV__) return;
  await Promise.race([
    remoteConfig.loadRemoteConfig().catch(() => {}),
    new Promise(resolve => setTimeout(resolve, LONGEST_WAIT)),
  ]);
}

const texts = (): Record<string, string> =>
  __DEV__ ? defaultRemoteConfig : remoteConfig.getAllValues();

/** Puts every value that the phone holds where `getConfig` finds it. */
export function initRemoteConfig(): void {
  const typed = Object.entries(texts()).map(
    ([key, text]) => [key, parseStringToMostAppropriateType(text)] as const,
  );
  addAllConfig(Object.fromEntries(typed));
}

/** One value as it is at this moment. */
export function getRemoteValue(key: string): unknown {
  const text = texts()[key];
  return text === undefined ? undefined : parseStringToMostAppropriateType(text);
}
