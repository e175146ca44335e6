import {type BundleUpdate} from './bundleUpdate';

// A browser always runs the newest bundle.
export const runningBundleUpdate = async (): Promise<BundleUpdate | null> => null;
export const restartIntoWaitingUpdate = async (): Promise<void> => {};
