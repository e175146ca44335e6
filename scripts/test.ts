import {findChromium} from '../e2e/chromium';
import {takePictures} from '../e2e/gallery/takePictures';
import {runPhoneJourneys} from '../e2e/phones/runPhoneJourneys';
import {runJourneys} from '../e2e/runJourneys';
import {type Outcome} from '../e2e/sideBySide';
import {buildForJourneys, freshBuild} from './builds';
import {runUnitTests} from './unitTests';

async function test() {
  const outcomes = [runUnitTests(), await runPhoneJourneys(freshBuild('phoneJourneys'))];
  const chromium = findChromium();
  if (chromium) {
    outcomes.push(await runJourneys(chromium, buildForJourneys()));
    outcomes.push(await takePictures(chromium, freshBuild('gallery')));
  } else {
    console.log(
      'The journeys and the gallery were left out: no Chromium on the PATH or in CHROMIUM.',
    );
  }

  const sum = (key: keyof Outcome) => outcomes.reduce((total, outcome) => total + outcome[key], 0);
  console.log(`${sum('passed')} passed, ${sum('failed')} failed`);
  process.exit(sum('failed') ? 1 : 0);
}

test();
