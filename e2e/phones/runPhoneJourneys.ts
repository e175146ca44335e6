import {fork} from 'node:child_process';
import {once} from 'node:events';
import {readdirSync} from 'node:fs';
import {basename, join} from 'node:path';
import {type Marketplace} from '../../sandbox/marketplace';
import {type Outcome, sideBySide} from '../sideBySide';
import {type Phone, type System} from './Phone';
import {type Seller} from './Seller';

/** What each file of `journeys/` exports: a seller's way through the app on a phone. */
export type PhoneJourney = (scene: {
  phone: Phone;
  seller: Seller;
  marketplace: Marketplace;
}) => Promise<void>;

/** Runs the journeys whose name holds `filter` on both phones. */
export function runPhoneJourneys(buildFolder: string, filter = ''): Promise<Outcome> {
  const names = readdirSync(join(__dirname, 'journeys'))
    .map(file => basename(file, '.ts'))
    .filter(name => name.includes(filter));
  const onPhones = names.flatMap(name =>
    (['android', 'ios'] satisfies System[])
      // `back-button.android.ts` is about that phone alone.
      .filter(system => !/\./.test(name) || name.endsWith(system))
      .map(system => ({name, system})),
  );
  return sideBySide(onPhones, async ({name, system}) => {
    const start = Date.now();
    const [status] = await once(
      fork(join(__dirname, 'play.ts'), [name, system, buildFolder], {
        env: {...process.env, APP_EDITION: 'demo'},
      }),
      'exit',
    );
    const sign = status === 0 ? '✓' : '✗';
    console.log(`${sign} ${name} on ${system} (${Date.now() - start} ms)`);
    return status === 0;
  });
}
