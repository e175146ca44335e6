/*
 * Declares the ports through which the app reaches Firebase, with implementations that contact no
 * service. Each of the three ports is passed to `recordCalls` with an exported list for its calls.
 * Only remote configuration keeps state of its own: reading gives back the defaults that were set
 * last.
 */
import {recordCalls, type RecordedCall} from './vendorRecorder';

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

/**
 * Replaced whole, not merged: setting {a: '1'} and then {b: '2'} leaves only b. Empty until the
 * first call.
 */
let defaults: Record<string, string> = {};

export const remoteConfigCalls: RecordedCall<RemoteConfigPort>[] = [];
export const remoteConfig = recordCalls(remoteConfigCalls, {
  setDefaultValues(texts) {
    defaults = texts;
  },
  // Resolves at once, so whoever waits for it goes on with the defaults.
  loadRemoteConfig: async () => {},
  getAllValues: () => defaults,
});

export const firebaseAnalyticsCalls: RecordedCall<FirebaseAnalyticsPort>[] = [];
export const firebaseAnalytics = recordCalls(firebaseAnalyticsCalls, {
  logLogin: async () => {},
  logSignUp: async () => {},
  logScreenView: async () => {},
  logEvent() {},
  setUserProperties: async () => {},
  // A fixed text, the same on every device, so it cannot tell installations apart.
  getAppInstanceId: async () => 'no-firebase',
});

export const crashReportsCalls: RecordedCall<CrashReportsPort>[] = [];
export const crashReports = recordCalls(crashReportsCalls, {
  setAttributes() {},
  setUserId() {},
  log() {},
  recordError() {},
});

/**
 * Each trace gets a new list that is not exported, unlike those of the ports.
 */
export const newTrace = (_name: string): Trace =>
  recordCalls<Trace>([], {putAttribute() {}, start() {}, stop() {}});
