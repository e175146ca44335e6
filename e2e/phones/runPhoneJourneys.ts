import {fork} from 'node:child_process';
import {once} from 'node:events';
import {readdirSync} from 'node:fs';
import {basename, extname, join} from 'node:path';
import {type Marketplace} from '../../sandbox/marketplace';
import {type Outcome, playJourneys} from '../sideBySide';
import {type Phone, type System} from './Phone';
import {type Seller} from './Seller';

/** What each file of `journeys/` exports: a seller's way through the app on a phone. */
export type PhoneJourney = (scene: {
  phone: Phone;
  seller: Seller;
  marketplace: Marketplace;
}) => Promise<void>;

const systems: System[] = ['android', 'ios'];

/** By then a journey hangs, in milliseconds. */
const timeout = 180_000;

/** Runs the journeys whose name holds `filter`, on both phones; `name.android.ts` is about that one alone. */
export function runPhoneJourneys(buildFolder: string, filter = ''): Promise<Outcome> {
  const names = readdirSync(join(__dirname, 'journeys')).map(file => basename(file, '.ts'));
  const journeys = names
    .filter(name => name.includes(filter))
    .flatMap(name => systems.map(system => ({name, system})))
    .filter(({name, system}) => ['', `.${system}`].includes(extname(name)))
    .map(({name, system}) => [`${name}, ${system}`, () => run(name, system, buildFolder)]);
  return playJourneys(Object.fromEntries(journeys));
}

async function run(name: string, system: System, buildFolder: string): Promise<boolean> {
  const start = Date.now();
  const playing = fork(join(__dirname, 'play.ts'), [name, system, buildFolder], {
    timeout,
    env: {...process.env, APP_EDITION: 'demo'},
  });
  const [status] = await once(playing, 'exit');
  console.log(`${status === 0 ? '✓' : '✗'} ${name}, ${system} (${Date.now() - start} ms)`);
  return status === 0;
}
