/*
 * Answers what React Native and some device libraries ask of the phone itself. Most answers are
 * fixed facts, chosen by `phone.system` once when the modules are made; a few calls act on the
 * running app's `phone` and `screen` when they come. Modules set to `null` are told as absent by
 * `nativeSide`, whereas leaving them out would make them seem to be there and do nothing.
 */
import appConfig from '../../../app.config';
import {buildValuesOf} from '../../../sandbox/page';
import {type RunningApp} from '../RunningApp';
import {phoneSize} from '../screen';
import {constants, type Modules} from './modules';

const window = {...phoneSize, scale: 3, fontScale: 1};
/**
 * The density belongs to `scale`: Android counts 160 dpi as 1, so 3 makes 480. Change them
 * together.
 */
const pixels = {...window, densityDpi: 480};

/**
 * `facts` become platform constants under the names that each system uses, `name` and `version` go
 * to the device library. The version stands in both and has to agree.
 */
const systems = {
  android: {
    facts: {Version: 35, Release: '15', Model: 'Phone', Brand: 'Phone', Manufacturer: 'Phone'},
    name: 'Android',
    version: '15',
  },
  ios: {
    facts: {osVersion: '18.0', systemName: 'iOS', interfaceIdiom: 'phone'},
    name: 'iOS',
    version: '18.0',
  },
};

/** The phone itself. */
export function reactNative({phone, screen}: RunningApp): Modules {
  const {facts, name, version} = systems[phone.system];
  // Both animation modules share this object. `null` has to be written out here, because
  // `filledUp` would answer for a missing name with a function, and the batch would be taken for
  // done.
  const animated = {
    // No steps in between are shown: after 150 ms, whatever duration was asked for, the end is
    // told with `toValue` as the value reached.
    startAnimatingNode: (
      _id: number,
      _node: number,
      {toValue}: {toValue?: number},
      end: (result: object) => void,
    ) => void setTimeout(end, 150, {finished: true, value: toValue}),
    // Without it each step comes by itself.
    queueAndExecuteBatchedOperations: null,
  };
  return {
    AppState: constants({initialAppState: 'active'}),
    DeviceInfo: constants({
      isEdgeToEdge: true,
      Dimensions: {
        ...{window, screen: window},
        ...{windowPhysicalPixels: pixels, screenPhysicalPixels: pixels},
      },
    }),
    I18nManager: constants({isRTL: false, localeIdentifier: 'en_IN'}),
    PlatformConstants: constants({
      ...facts,
      reactNativeVersion: {major: 0, minor: 86, patch: 3, prerelease: null},
    }),
    SourceCode: constants({scriptURL: 'file:///index.bundle'}),
    StatusBarManager: constants({HEIGHT: 32, DEFAULT_BACKGROUND_COLOR: 0}),
    RNDeviceInfo: {
      ...constants({
        ...{appVersion: '21.0.0', buildNumber: '1', bundleId: 'com.example', deviceId: 'phone'},
        ...{model: 'Phone', brand: 'Phone', systemName: name, systemVersion: version},
      }),
      // Goes with the Android facts above, where version 15 is API level 35.
      getApiLevel: async () => 35,
      getMacAddress: async () => '02:00:00:00:00:00',
      getSystemManufacturer: async () => 'Phone',
      getUniqueId: async () => 'phone-1',
      getUserAgent: async () => 'Mozilla/5.0',
    },
    ExponentConstants: {
      manifest: JSON.stringify({
        ...appConfig,
        extra: {...appConfig.extra, ...buildValuesOf(phone.origin)},
      }),
      executionEnvironment: 'bare',
    },
    DeviceEventManager: {invokeDefaultBackPressHandler: () => phone.putsAppAway()},
    ExceptionsManager: {
      // Errors that the app reports are gathered, not thrown; `play.ts` prints them at the end and
      // fails the journey if there are any. The raw stack is preferred, as its places can be
      // traced to the source.
      reportException: ({extraData, message}: {extraData?: {rawStack?: string}; message: string}) =>
        void phone.faults.push(extraData?.rawStack ?? message),
    },
    NativeAnimatedModule: animated,
    NativeAnimatedTurboModule: animated,
    NativeIdleCallbacksCxx: {requestIdleCallback: (run: () => void) => setTimeout(run)},
    NativeMicrotasksCxx: {queueMicrotask},
    PermissionsAndroid: {
      // Every permission counts as granted and no dialog comes up, so journeys don't meet a
      // refusal here.
      checkPermission: async () => true,
      requestPermission: async () => 'granted',
    },
    ExpoSplashScreen: {
      // The app covers the screen by this call, and it stays covered until the app calls `hide`.
      preventAutoHideAsync: async () => void (screen.isCovered = true),
      hide: () => void (screen.isCovered = false),
    },
    ToastAndroid: {...constants({SHORT: 0, LONG: 1}), show: screen.say},
    ExpoUpdates: {isEnabled: false, manifest: undefined, manifestString: undefined},
    DevSettings: null,
    EXDevLauncher: null,
    ExpoGo: null,
    ExpoUI: null,
    FuseboxClientMetadata: null,
    IntersectionObserver: null,
    LogBox: null,
    NativePerformanceCxx: null,
  };
}
