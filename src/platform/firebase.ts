/*
 * Gives the app remote configuration, analytics, crash reports and traces through small ports.
 * Whether a Firebase app exists is looked up once, as the module loads, and that decides for each
 * port between the real service and the recorder's port of the same type. Callers therefore need
 * not ask which one they hold.
 */
import * as Analytics from '@react-native-firebase/analytics';
import {getApps} from '@react-native-firebase/app';
import * as Crashlytics from '@react-native-firebase/crashlytics';
import * as Performance from '@react-native-firebase/perf';
import * as RemoteConfig from '@react-native-firebase/remote-config';
import * as recorder from './firebaseRecorder';

// A build without the project's service files has no Firebase: it works with the defaults.
const isSetUp = getApps().length > 0;

/**
 * These three stay functions, called at each use, so no service is asked for while the module
 * loads or where Firebase is not set up.
 */
const config = RemoteConfig.getRemoteConfig;
const analytics = Analytics.getAnalytics;
const crashlytics = Crashlytics.getCrashlytics;

export const remoteConfig: recorder.RemoteConfigPort = isSetUp
  ? {
      setDefaultValues(texts) {
        config().defaultConfig = texts;
      },
      async loadRemoteConfig() {
        await RemoteConfig.fetchAndActivate(config());
      },
      // Firebase wraps each value; callers get plain text, also for a number or a boolean.
      getAllValues: () =>
        Object.fromEntries(
          Object.entries(RemoteConfig.getAll(config())).map(([key, value]) => [
            key,
            value.asString(),
          ]),
        ),
    }
  : recorder.remoteConfig;

export const firebaseAnalytics: recorder.FirebaseAnalyticsPort = isSetUp
  ? {
      logLogin: method => Analytics.logLogin(analytics(), {method}),
      logSignUp: method => Analytics.logSignUp(analytics(), {method}),
      logScreenView: screen =>
        Analytics.logScreenView(analytics(), {screen_name: screen, screen_class: screen}),
      logEvent: (name, parameters) => Analytics.logEvent(analytics(), name, parameters),
      setUserProperties: properties => Analytics.setUserProperties(analytics(), properties),
      getAppInstanceId: () => Analytics.getAppInstanceId(analytics()),
    }
  : recorder.firebaseAnalytics;

export const crashReports: recorder.CrashReportsPort = isSetUp
  ? {
      // The port promises no result, so `void` lets the promise go: callers cannot wait for it.
      setAttributes: attributes => void Crashlytics.setAttributes(crashlytics(), attributes),
      setUserId: id => void Crashlytics.setUserId(crashlytics(), id),
      log: line => Crashlytics.log(crashlytics(), line),
      recordError: error => Crashlytics.recordError(crashlytics(), error),
    }
  : recorder.crashReports;

export const newTrace = (name: string): recorder.Trace =>
  isSetUp ? Performance.trace(Performance.getPerformance(), name) : recorder.newTrace(name);
