import {version as nitroVersion} from 'react-native-nitro-modules/package.json';
import {type RunningApp} from '../RunningApp';
import {alerts} from './alerts';
import {animations} from './animations';
import {choosers} from './choosers';
import {downloads} from './downloads';
import {expo} from './expo';
import {files} from './files';
import {gestures} from './gestures';
import {links} from './links';
import {filledUp, type Modules} from './modules';
import {network} from './network';
import {notifications} from './notifications';
import {pictures} from './pictures';
import {reactNative} from './reactNative';
import {encryptedStores, stores} from './stores';

/** All that the app finds on the phone's side. What stands in none of these files does nothing. */
export function nativeSide(app: RunningApp) {
  // The spread is shallow: where two parts give the same module name, the later one replaces the
  // whole module.
  const modules: Modules = {
    ...reactNative(app),
    ...links(app),
    ...network(app),
    ...stores(app),
    ...alerts(app),
    ...files(app),
    ...downloads(app),
    ...choosers(app),
    ...pictures(app),
    ...gestures(app),
    ...notifications(app),
  };
  // `null` has to be asked for first, as `??` would turn it into an empty module that seems to
  // exist.
  const moduleOf = (name: string) =>
    modules[name] === null ? null : filledUp(modules[name] ?? {});
  const libraries = encryptedStores(app);
  return {
    expo: expo(modules),
    nativeModuleProxy: filledUp({}, moduleOf),
    __turboModuleProxy: moduleOf,
    NitroModulesProxy: {
      version: nitroVersion,
      createHybridObject: (name: string) => libraries[name] ?? filledUp({}),
    },
    ...animations(),
  };
}
