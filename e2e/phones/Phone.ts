import {mkdtempSync, readdirSync, rmSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import {setImmediate as nextTurn} from 'node:timers/promises';
import {type PhoneBuild} from './phoneBuild';
import {type OwnFile} from './natives/choosers';
import {type Push, tapOn, TASK_EVENT, taskFor} from './natives/notifications';
import {RunningApp, type Start} from './RunningApp';

export type System = 'android' | 'ios';

/** A phone with the app on it. What it keeps, the app finds again at its next start. */
export class Phone {
  /** Where its files lie. */
  readonly folder = mkdtempSync(join(tmpdir(), 'phone-'));
  /** What went wrong in the app, also where the seller saw nothing of it. */
  readonly faults: string[] = [];
  /** The paths of what the marketplace was asked, as long as nobody has waited for it. */
  readonly calls: string[] = [];
  isOnline = true;
  isAppInFront = false;
  /** How many times as fast as ours its clock runs. */
  clockSpeed = 1;
  /** Whether no file finds room any more. */
  isFull = false;
  /** Whether an app on it can show files. */
  showsFiles = true;
  /** What other apps were given to show: the paths of files, and addresses. */
  readonly shownElsewhere: string[] = [];
  /** What the seller takes where the phone offers photos or documents. Without any they back out. */
  picks: OwnFile[] = [];
  private readonly stores: Record<string, Map<string, string>> = {};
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

  store(name: string): Map<string, string> {
    return (this.stores[name] ??= new Map());
  }

  /** All that its stores hold, as one text. */
  get keptTexts(): string {
    return JSON.stringify(Object.values(this.stores).map(store => [...store]));
  }

  /** The paths of all that lies on it. */
  get files(): string[] {
    return readdirSync(this.folder, {recursive: true, withFileTypes: true})
      .filter(entry => entry.isFile())
      .map(({parentPath, name}) => join(parentPath, name));
  }

  /** All that leaves the phone goes this way. */
  async fetch(url: string, call?: RequestInit): Promise<Response> {
    if (!this.isOnline) throw new Error('No network');
    this.calls.push(new URL(url).pathname);
    return fetch(url, call);
  }

  /** By its icon, or by what `start` says. */
  startsApp(start?: Start) {
    this.endsApp();
    this.isAppInFront = true;
    this.running = new RunningApp(this, start);
  }

  endsApp() {
    this.running?.end();
    this.running = undefined;
  }

  putsAppAway() {
    this.isAppInFront = false;
    this.app.emit('appStateDidChange', {app_state: 'background'});
  }

  /** Not in the same breath: by then the app has seen that it was away. */
  async takesAppBack() {
    await nextTurn();
    this.isAppInFront = true;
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

  /** The button that Android phones have below every app. What lies above the page gets it in its place. */
  goesBack() {
    const {screen} = this.app;
    if (screen.modal) screen.send(screen.modal, 'topRequestClose');
    else this.app.emit('hardwareBackPress');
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
