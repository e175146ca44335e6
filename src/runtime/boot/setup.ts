import {runningBundleUpdate} from '@/platform/bundleUpdate';
import {afterInteractions} from '@/platform/idle';
import {analyticsManager} from '@/runtime/analytics';
import {__DEV__} from '@/runtime/config';
import {registerInstallation} from '@/runtime/net';
import {initRemoteConfig, loadConfig} from '@/runtime/remote';
import {setDeviceStorage} from '@/runtime/storage';
import {collectDeviceDetails, getUserHeaders, setDeviceDetails} from '@/runtime/stores';
import {PerformanceLogger} from '@/runtime/util';
import {startBackgroundWork} from './background';

async function storeBundleUpdate() {
  const update = await runningBundleUpdate();
  setDeviceStorage({key: 'CODEPUSH_DETAILS', data: update ?? {}});
}

const storeDeviceDetails = async () => setDeviceDetails(await collectDeviceDetails());

/** After the first screen: calls that need a token before it is here renew it themselves. */
function updateXToken() {
  if (__DEV__ || getUserHeaders().X_TOKEN) return;
  afterInteractions()
    .then(registerInstallation)
    .catch(() => {});
}

/** In this order, each timed under its own mark. */
const steps: [mark: string, step: () => unknown][] = [
  ['CODEPUSH_INIT', storeBundleUpdate],
  ['DEVICE_DETAILS_INIT', storeDeviceDetails],
  ['TOKEN_UPDATE', updateXToken],
  ['FIREBASE_CONFIG_INIT', loadConfig],
  ['REMOTE_CONFIG_INIT', initRemoteConfig],
  ['ANALYTICS_INIT', () => analyticsManager.initialize()],
  ['BACKGROUND_TASKS_INIT', startBackgroundWork],
];

/** Readies the app. A step that fails keeps none of the others from running. */
export async function setup(): Promise<void> {
  PerformanceLogger.markStart('SETUP_TOTAL');
  for (const [mark, step] of steps) {
    PerformanceLogger.markStart(mark);
    try {
      await step();
    } catch {
      // What the last start stored stays in force.
    }
    PerformanceLogger.markEnd(mark);
  }
  PerformanceLogger.markEnd('SETUP_TOTAL');
}
