import {mkdtempSync, rmSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import {type PhoneBuild} from './phoneBuild';
import {type Push, tapOn, TASK_EVENT, taskFor} from './natives/notifications';
import {RunningApp, type Start} from './RunningApp';

export type System = 'android' | 'ios';

/** A phone with the app on it. What it keeps, the app finds again at its next start. */
export class Phone {
  /** The encrypted ones, by their ids. */
  readonly stores: Record<string, Map<string, string>> = {};
  readonly texts = new Map<string, string>();
  readonly keys = new Map<string, string>();
  readonly cookies = new Map<string, string>();
  /** Where its files lie. */
  readonly folder = mkdtempSync(join(tmpdir(), 'phone-'));
  /** What went wrong in the app, also where the seller saw nothing of it. */
  readonly faults: string[] = [];
  isOnline = true;
  /** Whether no file finds room any more. */
  isFull = false;
  private running?: RunningApp;

  constructor(
    readonly system: System,
    readonly build: PhoneBuild,
    /** Of the marketplace. */
    readonly origin: string,
  ) {}

  get app(): RunningApp {
    if (!this.running) throw new Error('The app is closed.');
    return this.running;
  }

  /** By its icon, or by what `start` says. */
  startsApp(start?: Start) {
    this.endsApp();
    this.running = new RunningApp(this, start);
  }

  endsApp() {
    this.running?.end();
    this.running = undefined;
  }

  putsAppAway() {
    this.app.emit('appStateDidChange', {app_state: 'background'});
  }

  takesAppBack() {
    this.app.emit('appStateDidChange', {app_state: 'active'});
  }

  /** From another app, while ours runs. */
  opensLink(url: string) {
    this.app.emit('url', {url});
  }

  /** The seller taps it while the app runs. */
  opensNotification(push: Push) {
    const tap = tapOn(this.system, push);
    this.app.emitFrom('ExpoNotificationsEmitter', 'onDidReceiveNotificationResponse', tap);
  }

  /** While the app is away, but still runs. */
  getsNotification(push: Push) {
    this.app.emitFrom('ExpoTaskManager', TASK_EVENT, taskFor(this.system, push));
  }

  /** The button that Android phones have below every app. */
  goesBack() {
    this.app.emit('hardwareBackPress');
  }

  losesNetwork() {
    this.setNetwork(false);
  }

  findsNetwork() {
    this.setNetwork(true);
  }

  private setNetwork(isConnected: boolean) {
    this.isOnline = isConnected;
    const state = {isConnected, isInternetReachable: isConnected};
    this.app.emitFrom('ExpoNetwork', 'onNetworkStateChanged', state);
  }

  /** Leaves nothing on the machine that plays the phone. */
  remove() {
    this.endsApp();
    rmSync(this.folder, {recursive: true});
  }
}
