import {
  defineBackgroundWork,
  isBackgroundFetchAllowed,
  scheduleBackgroundWork,
} from '@/platform/background';
import {afterInteractions} from '@/platform/idle';
import {analyticsManager} from '@/runtime/analytics';
import {__DEV__} from '@/runtime/config';

const MINIMUM_MINUTES = 15;

/** Settles when every stored event is delivered or back in store. */
const pushQuilloEvents = (): Promise<void> => analyticsManager.sendEvents();

defineBackgroundWork(pushQuilloEvents);

/** Stored events go out while the app sleeps; where the phone forbids that, once now. */
export async function startBackgroundWork(): Promise<void> {
  if (await isBackgroundFetchAllowed()) await scheduleBackgroundWork(MINIMUM_MINUTES);
  else if (!__DEV__) void afterInteractions().then(pushQuilloEvents);
}
