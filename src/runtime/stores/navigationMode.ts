import {__DEV__} from '@/runtime/config';
import {getDeviceStorage, setDeviceStorage} from '@/runtime/storage';

const key = 'NAVIGATION_MODE';
const stored = __DEV__ ? getDeviceStorage({key}) : undefined;

/** A developer's choice between bottom tabs (true) and the drawer, over the seller's flag. */
export const chosenNavigationMode = typeof stored === 'boolean' ? stored : undefined;

/** Counts from the next start. */
export const chooseNavigationMode = (hasBottomTabs: boolean): void =>
  setDeviceStorage({key, data: hasBottomTabs});
