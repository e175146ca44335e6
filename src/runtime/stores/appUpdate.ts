import {createStore} from '@/runtime/storage';

/** Whether a newer version of the app is offered, and whether it must be taken. */
export interface AppUpdate {
  isUpdateAvailable: boolean;
  isMandatory: boolean;
}

export const appUpdateStore = createStore<AppUpdate>({
  isUpdateAvailable: false,
  isMandatory: false,
});

export const getAppConfig = (): AppUpdate => appUpdateStore.getState();
