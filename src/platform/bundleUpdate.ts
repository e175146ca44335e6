import * as Updates from 'expo-updates';
import {keepLinkFromReturning} from './linkOpener';

/** What is known of the over-the-air update that runs; null for the bundle shipped with the app. */
export interface BundleUpdate {
  label: string;
  appVersion: string;
  isPending: boolean;
  failedInstall: boolean;
  isFirstRun: boolean;
}

/** The name it was published under, such as "v12"; else what its id begins with. */
function labelOf(updateId: string): string {
  const {metadata} = Updates.manifest as {metadata?: {label?: string}};
  return metadata?.label || updateId.slice(0, 8);
}

export async function runningBundleUpdate(): Promise<BundleUpdate | null> {
  if (!Updates.isEnabled || Updates.isEmbeddedLaunch || !Updates.updateId) return null;
  return {
    label: labelOf(Updates.updateId),
    appVersion: Updates.runtimeVersion ?? '',
    isPending: false,
    failedInstall: Updates.isEmergencyLaunch,
    isFirstRun: false,
  };
}

/** Starts the app anew when a downloaded update waits; otherwise does nothing. */
export async function restartIntoWaitingUpdate(): Promise<void> {
  if (!Updates.latestContext.isUpdatePending) return;
  await keepLinkFromReturning();
  await Updates.reloadAsync();
}
