import {readdirSync} from 'node:fs';
import {join} from 'node:path';
import {type Browser} from 'playwright-core';
import {findChromium, launchChromium, phone} from '../e2e/chromium';
import {readBuild, serveBuiltApp} from '../sandbox/builtApp';
import {type Benchmark, type Figure} from './bench/benchmark';
import {freshBuild, type BuildName} from './builds';

const folder = join(__dirname, 'bench');

/** `npm run bench`, or `npm run bench opening` for the benchmarks of that name. */
async function bench(filter = '') {
  const chromium = findChromium();
  if (!chromium) throw new Error('The figures need a Chromium on the PATH or in CHROMIUM.');
  const browser = await launchChromium(chromium);

  const files = readdirSync(folder).filter(file => file.endsWith('.ts') && file.includes(filter));
  for (const file of files) {
    const {benchmark} = (await import(join(folder, file))) as {benchmark?: Benchmark};
    const figures = await benchmark?.({serve, openPage: () => openSlowPage(browser)});
    figures?.forEach(print);
  }
  process.exit();
}

const serve = (build: BuildName) => serveBuiltApp(readBuild(freshBuild(build)));

async function openSlowPage(browser: Browser) {
  const page = await (await browser.newContext(phone)).newPage();
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', {rate: 4});
  return page;
}

function print({what, value, unit, limit}: Figure) {
  const amount = value.toLocaleString('en-IN', {maximumSignificantDigits: 3});
  const verdict =
    limit === undefined ? '' : value > limit ? `TOO MUCH, at most ${limit}` : `at most ${limit}`;
  console.log(`${what.padEnd(60)}${amount.padStart(8)} ${unit.padEnd(6)} ${verdict}`);
}

bench(process.argv[2]);
