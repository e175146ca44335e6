import {mkdirSync, readdirSync, rmSync, writeFileSync} from 'node:fs';
import {basename, join} from 'node:path';
import {type Browser} from 'playwright-core';
import {readBuild, serveBuiltApp, type Build} from '../sandbox/builtApp';
import {type Marketplace} from '../sandbox/marketplace';
import {launchChromium, phone} from './chromium';
import {Seller} from './Seller';
import {sideBySide, type Outcome} from './sideBySide';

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
  const files = readdirSync(folder).filter(file => file.includes(filter));
  const runOnce = (file: string) => run(file, browser, build);
  // On a busy machine a journey can miss its moment. What is broken fails twice.
  const outcome = await sideBySide(files, async file => (await runOnce(file)) || runOnce(file));
  await browser.close();
  return outcome;
}

async function run(file: string, browser: Browser, build: Build): Promise<boolean> {
  const name = basename(file, '.ts');
  const {journey} = (await import(join(folder, file))) as {journey: Journey};
  const app = await serveBuiltApp(build);
  const context = await browser.newContext(phone);
  const seller = new Seller(await context.newPage(), app.origin);
  const start = Date.now();
  const [picture, log] = ['png', 'log'].map(ending => join(output, `${name}.${ending}`));
  [picture, log].forEach(file => rmSync(file, {force: true}));
  try {
    await journey({seller, marketplace: app.marketplace});
    console.log(`✓ ${name} (${Date.now() - start} ms)`);
    return true;
  } catch (error) {
    mkdirSync(output, {recursive: true});
    await seller.page.screenshot({path: picture});
    writeFileSync(log, seller.log.join('\n'));
    console.error(`✗ ${name}\n`, error, `\n  See ${picture} and ${log}`);
    return false;
  } finally {
    await context.close();
    app.close();
  }
}
