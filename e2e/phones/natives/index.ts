import {version as nitroVersion} from 'react-native-nitro-modules/package.json';
import {type RunningApp} from '../RunningApp';
import {choosers} from './choosers';
import {downloads} from './downloads';
import {expo} from './expo';
import {files} from './files';
import {gestures} from './gestures';
import {doNothing, filledUp, type Modules} from './modules';
import {network} from './network';
import {notifications} from './notifications';
import {pictures} from './pictures';
import {reactNative} from './reactNative';
import {encryptedStores, stores} from './stores';

/** All that the app finds on the phone's side. What stands in none of these files does nothing. */
export function nativeSide(app: RunningApp) {
  const modules: Modules = {
    ...reactNative(app),
    ...network(app),
    ...stores(app),
    ...files(app),
    ...downloads(app),
    ...choosers(app),
    ...pictures(app),
    ...gestures(app),
    ...notifications(app),
  };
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
    // The animations' own runtime is missing: they stand still, and keep to plain JavaScript where they see a test.
    jest: {},
    __customSerializationRegistry: [{determine: () => true, pack: doNothing}],
    __reanimatedModuleProxy: filledUp({}),
    __workletsModuleProxy: filledUp({}, name =>
      name.startsWith('create') ? (value: unknown) => ({value}) : doNothing,
    ),
  };
}
