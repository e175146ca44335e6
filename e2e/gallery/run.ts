import {freshBuild} from '../../scripts/builds';
import {findChromium} from '../chromium';
import {takePictures} from './takePictures';

/** `npm run test:gallery`, or `npm run test:gallery buttons` for the panels of that name. */
async function run(filter?: string) {
  const chromium = findChromium();
  if (!chromium) throw new Error('The pictures need a Chromium on the PATH or in CHROMIUM.');
  const {passed, failed} = await takePictures(chromium, freshBuild('gallery'), filter);
  console.log(`${passed} passed, ${failed} failed`);
  process.exit(failed ? 1 : 0);
}

run(process.argv[2]);
