import {source as axe, type AxeResults, type RunOptions} from 'axe-core';
import {type Browser, type Page} from 'playwright-core';
import {phone} from './chromium';
import {sideBySide, type Outcome} from './sideBySide';

/** WCAG A and AA, but for what the app's design decides: its colours, and how a figure is read. */
const options: RunOptions = {
  runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa'],
  rules: {
    'color-contrast': {enabled: false},
    'label-content-name-mismatch': {enabled: false},
  },
  resultTypes: ['violations'],
};

/** The first sight of each screen, by its address. */
const screens = new Map<string, string>();

/** Keeps the page as it stands, once for each screen: the journey goes on without waiting for a check. */
export async function keepScreen(page: Page): Promise<void> {
  const {pathname, searchParams} = new URL(page.url());
  const address = [pathname, searchParams.get('at')].filter(Boolean).join(' ');
  if (screens.has(address)) return;
  screens.set(address, '');
  screens.set(address, await page.evaluate(freeze));
}

/** Runs in the browser: the page without its code, the rules that code has written in its place. */
function freeze(): string {
  const rules = [...document.styleSheets].flatMap(({cssRules}) => [...cssRules]);
  const page = document.documentElement.cloneNode(true) as HTMLElement;
  page.querySelectorAll('script, style, link').forEach(element => element.remove());
  const style = document.createElement('style');
  style.textContent = rules.map(({cssText}) => cssText).join('\n');
  page.querySelector('head')?.append(style);
  return `<!doctype html>${page.outerHTML}`;
}

/** Names what keeps a seller who hears the app, or has no pointer, from using the screens kept. */
export async function checkScreens(browser: Browser): Promise<Outcome> {
  const context = await browser.newContext(phone);
  const outcome = await sideBySide([...screens], async ([address, screen]) => {
    const page = await context.newPage();
    await page.setContent(screen, {waitUntil: 'domcontentloaded'});
    await page.evaluate(axe);
    const run = `axe.run(${JSON.stringify(options)})`;
    const {violations} = (await page.evaluate(run)) as AxeResults;
    await page.close();
    for (const {help, nodes} of violations) {
      console.error(`✗ ${address}: ${help}\n${nodes.map(({html}) => `    ${html}`).join('\n')}`);
    }
    return violations.length === 0;
  });
  await context.close();
  return outcome;
}
