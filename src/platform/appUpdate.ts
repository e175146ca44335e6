import {NativeModule, requireOptionalNativeModule} from 'expo';

/** What comes of an update under way. */
export type UpdateEvent =
  'update_downloaded' | 'go_to_playstore' | 'update_failed' | 'update_success';

declare class InAppUpdate extends NativeModule<{
  inapp_update(event: {name: UpdateEvent}): void;
}> {
  checkUpdate(): Promise<string | null>;
  updateApp(isImmediate: boolean): void;
  installUpdate(): void;
}

const inAppUpdate = requireOptionalNativeModule<InAppUpdate>('InAppUpdate');

/** Android's store updates a running app; elsewhere the seller has to go to the store. */
export const updatesInApp = inAppUpdate !== null;

/** The version that the store has, if it is newer than this one. Only Android tells. */
export const newerVersion = async (): Promise<string | null> =>
  (await inAppUpdate?.checkUpdate()) ?? null;

/** An immediate update takes over the app until it is installed; any other one loads beside it. */
export const updateApp = (isImmediate: boolean): void => inAppUpdate?.updateApp(isImmediate);

/** Installs an update that has been downloaded. */
export const installUpdate = (): void => inAppUpdate?.installUpdate();

export function onUpdateEvent(listener: (event: UpdateEvent) => void): () => void {
  const subscription = inAppUpdate?.addListener('inapp_update', ({name}) => listener(name));
  return () => subscription?.remove();
}
