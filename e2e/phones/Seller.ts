import {setTimeout as wait} from 'node:timers/promises';
import {DEMO_PASSWORD} from '../../sandbox/sellers';
import {type Phone} from './Phone';
import {type ScreenNode} from './screen';

const PATIENCE = 30_000;

interface Place {
  node: ScreenNode;
  /** What it stands in, the nearest first. */
  above: ScreenNode[];
}

/** Each phone has its own word for it; animations change it behind React's back. Some views wait for their size. */
function isHidden({props, handle}: ScreenNode) {
  const animated = handle.memoizedProps?.jestAnimatedProps?.value;
  const {accessibilityElementsHidden, importantForAccessibility, activityState, width} = {
    ...props,
    ...animated,
  };
  return (
    accessibilityElementsHidden ||
    importantForAccessibility === 'no-hide-descendants' ||
    activityState === 0 ||
    width === 0
  );
}

/** Of pages on top of each other the last one; and nothing that is hidden, such as a closed drawer. */
const inFront = ({type, children}: ScreenNode): ScreenNode[] =>
  type === 'RNSScreenStack' ? children.slice(-1) : children.filter(child => !isHidden(child));

const within = (node: ScreenNode, above: ScreenNode[] = []): Place[] => [
  {node, above},
  ...inFront(node).flatMap(child => within(child, [node, ...above])),
];

const textOf = ({type, props, children}: ScreenNode): string =>
  type === 'RCTRawText' ? String(props.text) : children.map(textOf).join('');

/** As long as it is disabled, or on its way out. */
const takesNoTouch = ({props: {accessibilityState, pointerEvents}}: ScreenNode) =>
  pointerEvents === 'none' || (accessibilityState as {disabled?: boolean} | undefined)?.disabled;

/** Somebody at the app on a phone, who reads, presses and types. Each step waits until it can be done. */
export class Seller {
  constructor(private readonly phone: Phone) {}

  private places(): Place[] {
    const {drawn, said, isCovered} = this.phone.app.screen;
    return [...(isCovered ? [] : drawn), ...said].flatMap(node => within(node));
  }

  /** What has that text or label; of several the last one, which may lie above the others. */
  private find(name: string): Place | undefined {
    return this.places().findLast(
      ({node}) =>
        node.props.accessibilityLabel === name ||
        (/Text$/.test(node.type) && textOf(node).trim() === name),
    );
  }

  private findButton(name: string): ScreenNode | undefined {
    const place = this.find(name);
    const around = place ? [place.node, ...place.above] : [];
    return around.some(takesNoTouch) ? undefined : around.find(({props}) => props.onClick);
  }

  private async finds(name: string): Promise<Place> {
    await this.waitsUntil(() => this.find(name), `"${name}" does not come.`);
    return this.find(name)!;
  }

  private async waitsUntil(isSo: () => unknown, complaint: string) {
    for (const end = Date.now() + PATIENCE; !isSo(); await wait(30)) {
      if (Date.now() < end) continue;
      const texts = this.places().filter(({node}) => node.type === 'RCTRawText');
      const shown = texts.map(({node}) => node.props.text).join(' | ');
      throw new Error(`${complaint} There is: ${shown}`);
    }
  }

  async sees(text: string) {
    await this.finds(text);
  }

  async seesNoMore(text: string) {
    await this.waitsUntil(() => !this.find(text), `"${text}" does not go.`);
  }

  /** Looks at what the app has another one show, and tells the file's path or the address. */
  async seesElsewhere(): Promise<string> {
    const {shownElsewhere} = this.phone;
    await this.waitsUntil(() => shownElsewhere.length, 'No other app shows anything.');
    return shownElsewhere.shift()!;
  }

  /** Until the app asks the marketplace for what has such a path, after all that was waited for before. */
  async waitsForCall(end: string) {
    const {calls} = this.phone;
    const find = () => calls.findIndex(path => path.endsWith(end));
    await this.waitsUntil(() => find() >= 0, `Nothing is asked of ${end}.`);
    calls.splice(0, find() + 1);
  }

  /** Nothing of the app's own lies about on the phone. */
  async leavesNoFiles() {
    await this.waitsUntil(() => !this.phone.files.length, 'Files are left.');
  }

  async presses(name: string) {
    await this.finds(name);
    await this.waitsUntil(() => this.findButton(name), `"${name}" takes no press.`);
    this.phone.app.screen.press(this.findButton(name)!);
  }

  async types(text: string, {into}: {into: string}) {
    const {node} = await this.finds(into);
    this.phone.app.screen.send(node, 'topChange', {text, eventCount: 1});
  }

  async logsIn(accountName: string) {
    await this.types(accountName, {into: 'email-input'});
    await this.presses('NEXT');
    await this.types(DEMO_PASSWORD, {into: 'password-input'});
    await this.presses('LOG IN');
  }

  async logsOut() {
    await this.presses('Logout');
    await this.sees('Are you sure you want to logout?');
    await this.presses('Logout');
    await this.sees('Log In');
  }
}
