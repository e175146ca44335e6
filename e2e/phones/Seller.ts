import {setTimeout as wait} from 'node:timers/promises';
import {DEMO_PASSWORD} from '../../sandbox/sellers';
import {type Phone} from './Phone';
import {type ScreenNode} from './screen';

const PATIENCE = 10_000;

const textOf = ({type, props, children}: ScreenNode): string =>
  type === 'RCTRawText' ? String(props.text) : children.map(textOf).join('');

interface Place {
  node: ScreenNode;
  /** What it stands in, the nearest first. */
  above: ScreenNode[];
}

const within = (node: ScreenNode, above: ScreenNode[] = []): Place[] => [
  {node, above},
  ...node.children.flatMap(child => within(child, [node, ...above])),
];

/** Somebody at the app on a phone, who reads, presses and types. Each step waits until it can be done. */
export class Seller {
  constructor(private readonly phone: Phone) {}

  /** What is called so, by its text or by its label. Of several the one that is drawn last. */
  private find(name: string): Place | undefined {
    return this.phone.app.screen.drawn
      .flatMap(node => within(node))
      .findLast(
        ({node}) =>
          node.props.accessibilityLabel === name ||
          (/Text$/.test(node.type) && textOf(node).trim() === name),
      );
  }

  private async finds(name: string): Promise<Place> {
    for (const end = Date.now() + PATIENCE; Date.now() < end; await wait(30)) {
      const found = this.find(name);
      if (found) return found;
    }
    const shown = this.phone.app.screen.drawn
      .flatMap(node => within(node))
      .filter(({node}) => node.type === 'RCTRawText')
      .map(({node}) => textOf(node))
      .join(' | ');
    throw new Error(`"${name}" does not come. There is: ${shown.slice(-1_000)}`);
  }

  async sees(text: string) {
    await this.finds(text);
  }

  async presses(name: string) {
    const {node, above} = await this.finds(name);
    const button = [node, ...above].find(({props}) => props.onClick);
    if (!button) throw new Error(`"${name}" takes no press.`);
    this.phone.app.screen.send(button, 'topClick');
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
}
