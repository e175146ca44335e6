import {buildForJourneys} from '../scripts/builds';
import {findChromium} from './chromium';
import {runJourneys} from './runJourneys';

/** `npm run test:journeys`, or `npm run test:journeys login` for those of that name. */
async function run(filter?: string) {
  const chromium = findChromium();
  if (!chromium) throw new Error('The journeys need a Chromium on the PATH or in CHROMIUM.');
  const {passed, failed} = await runJourneys(chromium, buildForJourneys(), filter);
  console.log(`${passed} passed, ${failed} failed`);
  process.exit(failed ? 1 : 0);
}

run(process.argv[2]);
