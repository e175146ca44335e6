import {__DEV__, __PRODUCTION__, getDefaultAppConfig, type AppConfig} from '@/runtime/config';
import {createDevicePersistedStore} from '@/runtime/storage';

/** The chosen mobile-API address and version. */
export const deviceConfigStore = createDevicePersistedStore<AppConfig>({
  storageKey: 'DEVICE_CONFIG',
  initialState: getDefaultAppConfig(),
});

export const getDeviceConfig = (): AppConfig => deviceConfigStore.getState();
export const setDeviceConfigStore = (config: AppConfig): void =>
  deviceConfigStore.setState(config, true);

/** At start: a developer's choice is kept, a release build always uses its own configuration. */
export function setAppConfigInStorage(): void {
  const ofBuild = getDefaultAppConfig();
  if (__DEV__) setDeviceConfigStore({...ofBuild, ...getDeviceConfig()});
  if (__PRODUCTION__) setDeviceConfigStore(ofBuild);
}
