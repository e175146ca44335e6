import {readdirSync, rmSync} from 'node:fs';
import {join, relative} from 'node:path';
import {type Browser, type Page} from 'playwright-core';
import {readBuild, serveBuiltApp} from '../../sandbox/builtApp';
import {panels} from '../../src/ui/gallery/panels';
import {launchChromium, phone} from '../chromium';
import {Seller} from '../Seller';
import {sideBySide, type Outcome} from '../sideBySide';
import {keepPicture} from './keepPicture';
import {scenes, type Step} from './scenes';

const folder = join(__dirname, '../pictures');

/** The morning before Holi: what shows today's date shows this one. */
const now = new Date('2026-03-03T10:00:00+05:30').getTime();

/** So long a busy machine may take to open a panel: the clock can't be stopped at what has passed. */
const PATIENCE = 5 * 60_000;

/**
 * Visits the gallery's panels whose name holds `filter`, and keeps their pictures in both looks in
 * `e2e/pictures/`. Those that changed are named, for a review; a panel that logs an error fails.
 */
export async function takePictures(
  chromium: string,
  buildFolder: string,
  filter = '',
): Promise<Outcome> {
  const browser = await launchChromium(chromium);
  const app = await serveBuiltApp(readBuild(buildFolder));
  const storageState = await logIn(browser, app.origin);
  const taken = new Set<string>();
  const changed: string[] = [];

  async function visit(panel: string, seller: Seller) {
    const {page} = seller;
    const keep = async (name: string, picture: Buffer) => {
      const file = join(folder, name);
      taken.add(file);
      if (await keepPicture(file, picture, page)) changed.push(relative('', file));
    };
    await page.clock.install({time: now - PATIENCE});
    await seller.opens(`/gallery?panel=${panel}`);
    await page.getByRole('main').waitFor({timeout: 60_000});
    await page.evaluate(() => Promise.all([...document.fonts].map(face => face.load())));
    await page.clock.pauseAt(now);
    // The list of panels is in no picture, or each new panel would change them all.
    await page.getByRole('navigation').evaluate(list => void (list.style.opacity = '0'));

    for (const look of ['tabs', 'drawer']) {
      await keep(`${look}/${panel}.png`, await takeWhole(page));
      for (const [scene, steps] of Object.entries(scenes[panel] ?? {})) {
        await play(steps, seller);
        await keep(`${look}/${panel}-${scene}.png`, await page.screenshot(still));
        await leave(page);
      }
      if (look === 'tabs') await seller.presses('Look with bottom tabs');
    }
    const errors = seller.log.filter(line => line.startsWith('error'));
    if (errors.length) throw new Error(errors.join('\n'));
  }

  const names = Object.keys(panels).filter(panel => panel.includes(filter));
  const outcome = await sideBySide(names, async panel => {
    const context = await browser.newContext({
      ...phone,
      storageState,
      timezoneId: 'Asia/Kolkata',
    });
    const start = Date.now();
    try {
      await visit(panel, new Seller(await context.newPage(), app.origin));
      console.log(`✓ gallery: ${panel} (${Date.now() - start} ms)`);
      return true;
    } catch (error) {
      console.error(`✗ gallery: ${panel}\n`, error);
      return false;
    } finally {
      await context.close();
    }
  });
  app.close();
  await browser.close();

  if (!filter && !outcome.failed) changed.push(...removeOthers(taken));
  if (changed.length) console.log(['Changed pictures, to be looked at:', ...changed].join('\n  '));
  return outcome;
}

async function logIn(browser: Browser, origin: string) {
  const page = await browser.newPage(phone);
  await new Seller(page, origin).logsIn('demo');
  await page.waitForURL('**/homepage');
  const state = await page.context().storageState();
  await page.close();
  return state;
}

const still = {animations: 'disabled'} as const;

/** Time stands still on the page: lets every animation come to its end, and every image that shows. */
async function settle(page: Page) {
  await page.clock.runFor(1000);
  // Those of the pages beneath may wait until they are looked at.
  await page.waitForFunction(() =>
    [...document.images].every(image => image.complete || !image.checkVisibility()),
  );
}

/** The panel as high as its content. */
async function takeWhole(page: Page): Promise<Buffer> {
  const panel = page.getByRole('main');
  const hidden = await panel.evaluate(element => element.scrollHeight - element.clientHeight);
  const {width, height} = phone.viewport;
  await page.setViewportSize({width, height: height + hidden});
  await settle(page);
  const picture = await panel.screenshot(still);
  await page.setViewportSize(phone.viewport);
  return picture;
}

async function play(steps: Step[], seller: Seller) {
  for (const step of steps) {
    await (typeof step === 'string' ? seller.presses(step) : step(seller));
    await settle(seller.page);
  }
}

/** Everything that opens can be left by the keyboard. */
async function leave(page: Page) {
  await page.mouse.up();
  await page.keyboard.press('Escape');
  await page.clock.runFor(3000);
}

/** Takes away the pictures of what the gallery no longer has. */
function removeOthers(taken: Set<string>): string[] {
  const files = (readdirSync(folder, {recursive: true}) as string[]).map(name =>
    join(folder, name),
  );
  const others = files.filter(file => file.endsWith('.png') && !taken.has(file));
  others.forEach(file => rmSync(file));
  return others.map(file => `${relative('', file)} (gone)`);
}
