import {type FileChooser, type Locator, type Page, type Request} from 'playwright-core';
import {DEMO_PASSWORD} from '../sandbox/sellers';
import {keepScreen} from './screenReaders';

const PATIENCE = 30_000;

/** Between the taps of somebody in a hurry. */
const DOUBLE_TAP = 150;

/** Runs in the browser: what lies above a page, such as a drawer, takes Back for itself. */
const whenBackIsTaken = () =>
  new Promise<void>(resolve =>
    window.navigation.addEventListener(
      'navigate',
      event => void setTimeout(() => event.defaultPrevented && resolve(), 0),
      {once: true},
    ),
  );

/** Runs in the browser: the seller taps a notification with that link. */
const tapNotification = (action_link: string) => {
  const message = JSON.stringify({custom_payload: {action_link}});
  dispatchEvent(new CustomEvent('notification-opened', {detail: {messageId: 'N1', message}}));
};

/** Somebody at the app, who reads, presses and types. Each step waits until it can be done. */
export class Seller {
  /** What the page wrote to its console. */
  readonly log: string[] = [];
  /** The paths that the app has asked for, and those that were answered well. */
  private readonly calls: string[] = [];
  private readonly answered: string[] = [];
  private readonly underWay = new Set<Request>();

  constructor(
    readonly page: Page,
    private readonly origin: string,
  ) {
    page.setDefaultTimeout(PATIENCE);
    page.on('console', message => this.log.push(`${message.type()}: ${message.text()}`));
    page.on('pageerror', error => this.log.push(`error: ${error.stack}`));
    page.on('request', request => {
      this.calls.push(new URL(request.url()).pathname);
      this.underWay.add(request);
    });
    page.on('requestfinished', request => this.underWay.delete(request));
    page.on('requestfailed', request => this.underWay.delete(request));
    page.on('response', reply => reply.ok() && this.answered.push(new URL(reply.url()).pathname));
  }

  async opens(path: string) {
    // On a bad line a picture can keep a page from ever being loaded whole.
    await this.page.goto(this.origin + path, {waitUntil: 'domcontentloaded'});
  }

  /** As `opens`, but within the running app: from a notification. */
  async follows(link: string) {
    await this.page.evaluate(tapNotification, `ovsellerapp://${link}`);
  }

  async reloads() {
    await this.page.reload();
  }

  async goesBack() {
    const ends = [this.page.goBack(), this.page.evaluate(whenBackIsTaken)];
    // The other one ends with an error, maybe long after.
    await Promise.race(ends.map(end => end.catch(() => {})));
  }

  /** The browser without a window shows all its tabs at once. */
  async turnsTo(place: 'the app' | 'something else') {
    await this.page.evaluate(
      state => {
        Object.defineProperty(document, 'visibilityState', {value: state, configurable: true});
        document.dispatchEvent(new Event('visibilitychange'));
      },
      place === 'the app' ? 'visible' : 'hidden',
    );
  }

  /** Waits until the address bar says so. */
  async isAt(path: string) {
    await this.page.waitForURL(url => url.pathname === path);
  }

  async sees(text: string) {
    await this.shown(text).waitFor();
    await keepScreen(this.page);
  }

  async seesNoMore(text: string) {
    await this.shown(text).waitFor({state: 'detached'});
  }

  async presses(name: string) {
    await this.shown(name).click();
  }

  /** In a hurry: the second tap falls where the first one did, whatever stands there by then. */
  async pressesTwice(name: string, pause = DOUBLE_TAP) {
    const button = this.shown(name);
    await button.click({trial: true});
    const {x, y, width, height} = (await button.boundingBox())!;
    const tap = () => this.page.touchscreen.tap(x + width / 2, y + height / 2);
    // The first tap isn't waited for: a page that is busy with it would make the second one late.
    const first = tap();
    await this.page.waitForTimeout(pause);
    await Promise.all([first, tap()]);
  }

  /** By the button that opens the phone's own files. */
  async picksFiles(files: Parameters<FileChooser['setFiles']>[0], {by}: {by: string}) {
    const chooser = this.page.waitForEvent('filechooser');
    await this.presses(by);
    await (await chooser).setFiles(files);
  }

  /** Down a list that loads as it goes. */
  async scrollsTo(text: string) {
    const {width, height} = this.page.viewportSize()!;
    await this.page.mouse.move(width / 2, height / 2);
    for (let turn = 0; turn < 50 && !(await this.shown(text).isVisible()); turn++) {
      await this.page.mouse.wheel(0, height / 2);
      await this.page.waitForTimeout(100);
    }
    await this.sees(text);
  }

  /** Into the field with that label or hint. */
  async types(text: string, {into}: {into: string}) {
    const field = this.page.getByLabel(into).or(this.page.getByPlaceholder(into));
    await field.filter({visible: true}).first().fill(text);
  }

  async logsIn(accountName: string, password = DEMO_PASSWORD) {
    await this.opens('/');
    await this.types(accountName, {into: 'Enter your username'});
    await this.presses('NEXT');
    await this.types(password, {into: 'Enter password'});
    await this.presses('LOG IN');
  }

  /** How often the app has made a call so far. */
  callsTo(path: string): number {
    return this.calls.filter(called => called.endsWith(path)).length;
  }

  /** Waits until the app has got what it asked for, that often since the journey began. */
  async gets(path: string, times = 1) {
    while (this.answered.filter(answered => answered.endsWith(path)).length < times) {
      await this.page.waitForEvent('response');
    }
  }

  /**
   * Waits until the app has asked for nothing for a while: a list may ask for its first page again, and
   * would take what is planned for the next one.
   */
  async rests() {
    const sleep = () => this.page.waitForTimeout(500);
    for (let asked = -1; asked !== this.calls.length || this.underWay.size > 0; await sleep()) {
      asked = this.calls.length;
    }
  }

  /** A text, or a button known by its label alone. A page beside the one in front is hidden by name only. */
  private shown(name: string): Locator {
    const byText = this.page.getByText(name, {exact: true});
    return byText
      .or(this.page.getByLabel(name, {exact: true}))
      .and(this.page.locator(':not([aria-hidden="true"] *)'))
      .filter({visible: true})
      .first();
  }
}
