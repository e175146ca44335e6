import {moEngage} from '@/platform/moengage';
import {getDeviceStorage, setDeviceStorage} from '@/runtime/storage';
import {getDeviceDetails} from '@/runtime/stores';
import {isRecord} from '@/runtime/util';

/** A `moEngage` that is true has still to be reported. */
const read = (key: string) => {
  const record = getDeviceStorage({key});
  return isRecord(record) ? record : undefined;
};

/**
 * Tells MoEngage once of a fresh install, and once of each new version. Written down only after it
 * is told: a start that ends in between tells it again.
 */
export function reportInstallOrUpdate(): void {
  const lastUpdatedVersion = getDeviceDetails().appVersionName;
  const update = read('UPDATE_EVENTS');
  const noteVersion = () =>
    setDeviceStorage({key: 'UPDATE_EVENTS', data: {moEngage: false, lastUpdatedVersion}});

  if (read('INSTALL_EVENTS')?.moEngage !== false) {
    moEngage.setAppStatus('install');
    setDeviceStorage({key: 'INSTALL_EVENTS', data: {moEngage: false}});
    if (!update) noteVersion();
  } else if (update?.moEngage !== false || update.lastUpdatedVersion !== lastUpdatedVersion) {
    moEngage.setAppStatus('update');
    noteVersion();
  }
}
