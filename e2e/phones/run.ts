import {freshBuild} from '../../scripts/builds';
import {runPhoneJourneys} from './runPhoneJourneys';

/** `npm run test:phones`, or `npm run test:phones start` for the journeys of that name. */
async function run(filter?: string) {
  const {passed, failed} = await runPhoneJourneys(freshBuild('phoneJourneys'), filter);
  console.log(`${passed} passed, ${failed} failed`);
  process.exit(failed ? 1 : 0);
}

run(process.argv[2]);
