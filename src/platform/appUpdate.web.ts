import {type UpdateEvent} from './appUpdate';

declare global {
  interface Window {
    /** A browser always runs the newest app. Journeys name a newer version here. */
    newerAppVersion?: string;
  }
}

export const updatesInApp = false;
export const newerVersion = async (): Promise<string | null> => window.newerAppVersion ?? null;
export const updateApp = (_isImmediate: boolean): void => {};
export const installUpdate = (): void => {};
export const onUpdateEvent = (_listener: (event: UpdateEvent) => void) => (): void => {};
