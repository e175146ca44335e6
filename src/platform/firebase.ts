import * as Analytics from '@react-native-firebase/analytics';
import {getApps} from '@react-native-firebase/app';
import * as Crashlytics from '@react-native-firebase/crashlytics';
import * as Performance from '@react-native-firebase/perf';
import * as RemoteConfig from '@react-native-firebase/remote-config';

export interface RemoteConfigPort {
  setDefaultValues(texts: Record<string, string>): void;
  /** Fetches the remote values and makes them the current ones. */
  loadRemoteConfig(): Promise<void>;
  /** Defaults and remote values together. */
  getAllValues(): Record<string, string>;
}

export interface FirebaseAnalyticsPort {
  logLogin(method: string): Promise<void>;
  logSignUp(method: string): Promise<void>;
  logScreenView(screen: string): Promise<void>;
  logEvent(name: string, parameters: Record<string, unknown>): void;
  setUserProperties(properties: Record<string, string | null>): Promise<void>;
  getAppInstanceId(): Promise<string | null>;
}

export interface CrashReportsPort {
  setAttributes(attributes: Record<string, string>): void;
  setUserId(id: string): void;
  /** Leaves a line that the next report shows. */
  log(line: string): void;
  recordError(error: Error): void;
}

/** Times one thing, such as the loading of a page. */
export interface Trace {
  putAttribute(name: string, value: string): void;
  start(): void;
  stop(): void;
}

// A build without the project's service files has no Firebase: it works with the defaults and
// reports nothing.
const isSetUp = getApps().length > 0;

let defaults: Record<string, string> = {};

export const remoteConfig: RemoteConfigPort = {
  setDefaultValues(texts) {
    defaults = texts;
    if (isSetUp) RemoteConfig.getRemoteConfig().defaultConfig = texts;
  },
  async loadRemoteConfig() {
    if (isSetUp) await RemoteConfig.fetchAndActivate(RemoteConfig.getRemoteConfig());
  },
  getAllValues() {
    if (!isSetUp) return defaults;
    const values = Object.entries(RemoteConfig.getAll(RemoteConfig.getRemoteConfig()));
    return Object.fromEntries(values.map(([key, value]) => [key, value.asString()]));
  },
};

export const firebaseAnalytics: FirebaseAnalyticsPort = {
  async logLogin(method) {
    if (isSetUp) await Analytics.logLogin(Analytics.getAnalytics(), {method});
  },
  async logSignUp(method) {
    if (isSetUp) await Analytics.logSignUp(Analytics.getAnalytics(), {method});
  },
  async logScreenView(screen) {
    if (!isSetUp) return;
    await Analytics.logScreenView(Analytics.getAnalytics(), {
      screen_name: screen,
      screen_class: screen,
    });
  },
  logEvent(name, parameters) {
    if (isSetUp) Analytics.logEvent(Analytics.getAnalytics(), name, parameters);
  },
  async setUserProperties(properties) {
    if (isSetUp) await Analytics.setUserProperties(Analytics.getAnalytics(), properties);
  },
  getAppInstanceId: async () =>
    isSetUp ? Analytics.getAppInstanceId(Analytics.getAnalytics()) : null,
};

export const crashReports: CrashReportsPort = {
  setAttributes(attributes) {
    if (isSetUp) void Crashlytics.setAttributes(Crashlytics.getCrashlytics(), attributes);
  },
  setUserId(id) {
    if (isSetUp) void Crashlytics.setUserId(Crashlytics.getCrashlytics(), id);
  },
  log(line) {
    if (isSetUp) Crashlytics.log(Crashlytics.getCrashlytics(), line);
  },
  recordError(error) {
    if (isSetUp) Crashlytics.recordError(Crashlytics.getCrashlytics(), error);
  },
};

const noTrace: Trace = {putAttribute() {}, start() {}, stop() {}};

export const newTrace = (name: string): Trace =>
  isSetUp ? Performance.trace(Performance.getPerformance(), name) : noTrace;
