/*
 * Runs browser journeys against one build in one shared browser. Each journey gets a browser
 * context and a served app of its own, so cookies and market data don't mix when several run at
 * once. `run` turns a failed journey into `false` and leaves a picture and a log behind. The check
 * of the screens follows in the same browser, and its counts are added to the outcome.
 */
import {mkdirSync, readdirSync, rmSync, statSync, writeFileSync} from 'node:fs';
import {basename, join} from 'node:path';
import {type Browser} from 'playwright-core';
import {readBuild, serveBuiltApp, type Build} from '../sandbox/builtApp';
import {type Marketplace} from '../sandbox/marketplace';
import {launchChromium, phone} from './chromium';
import {checkScreens} from './screenReaders';
import {Seller} from './Seller';
import {playJourneys, type Outcome} from './sideBySide';

/** What each file of `journeys/` exports: a seller's way through the app, with a fresh market. */
export type Journey = (scene: {seller: Seller; marketplace: Marketplace}) => Promise<void>;

const folder = join(__dirname, 'journeys');
const output = join(__dirname, 'output');

/** Runs the journeys whose file name holds `filter` against a browser build. */
export async function runJourneys(
  chromium: string,
  buildFolder: string,
  filter = '',
): Promise<Outcome> {
  const build = readBuild(buildFolder);
  const browser = await launchChromium(chromium);
  // Sorted while the names still have their endings, which `stepsOf` needs to find the files.
  const names = readdirSync(folder)
    .filter(file => file.includes(filter))
    .toSorted((a, b) => stepsOf(b) - stepsOf(a))
    .map(file => basename(file, '.ts'));
  // Clears what earlier failures of the chosen journeys left, so that a picture found afterwards
  // is from this run. Those of journeys outside the filter stay; `force` passes over files that
  // don't exist.
  names
    .flatMap(name => [pictureOf(name), logOf(name)])
    .forEach(file => rmSync(file, {force: true}));
  // These are functions, so no journey starts before `playJourneys` calls it.
  const journeys = names.map(name => [name, () => run(name, browser, build)]);
  const outcome = await playJourneys(Object.fromEntries(journeys));
  // Runs whatever the filter is, and needs the browser, which is therefore closed after it.
  const screens = await checkScreens(browser);
  await browser.close();
  return {passed: outcome.passed + screens.passed, failed: outcome.failed + screens.failed};
}

/** A journey with more to say takes longer: it starts first, so that none is waited for at the end. */
const stepsOf = (file: string) => statSync(join(folder, file)).size;

const pictureOf = (name: string) => join(output, `${name}.png`);
const logOf = (name: string) => join(output, `${name}.log`);

async function run(name: string, browser: Browser, build: Build): Promise<boolean> {
  const {journey} = (await import(join(folder, name))) as {journey: Journey};
  // Made before the `try`, because `catch` needs the page and `finally` has to close both the
  // context and the app.
  const app = await serveBuiltApp(build);
  const context = await browser.newContext(phone);
  const seller = new Seller(await context.newPage(), app.origin);
  const start = Date.now();
  try {
    await journey({seller, marketplace: app.marketplace});
    console.log(`✓ ${name} (${Date.now() - start} ms)`);
    return true;
  } catch (error) {
    mkdirSync(output, {recursive: true});
    // The page has to be still open for this; `finally` closes it after the `return` below.
    await seller.page.screenshot({path: pictureOf(name)});
    writeFileSync(logOf(name), seller.log.join('\n'));
    console.error(`✗ ${name}\n`, error, `\n  See ${pictureOf(name)} and ${logOf(name)}`);
    return false;
  } finally {
    // Happens after success and failure alike. The context goes first, so that no page is left
    // calling a server that has closed.
    await context.close();
    app.close();
  }
}
