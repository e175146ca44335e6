/*
 * Compares the start of the app with that of an empty one, then measures the login that follows.
 * In each of nine rounds both open in new pages; scripts planted there set marks of `performance`,
 * between which `workOf` adds up the work, and leave their other notes in `window.opened` and
 * `window.login`. The login goes on in the page that `open` left at its first field. Medians are
 * taken before any ratio, so a single slow round hardly shows.
 */
import {type Page} from 'playwright-core';
import {Seller} from '../../e2e/Seller';
import {DEMO_PASSWORD} from '../../sandbox/sellers';
import {median, type Benchmark, type Figure} from './benchmark';
import {workOf} from './work';

const ROUNDS = 9;

/**
 * Notes when the first field can be typed into, and what had to come before: each of the bundle's
 * modules reaches the page through `__d`, and counts once it is run.
 */
const watchForField = `{
  let define;
  let modules = 0;
  const counted = factory => function (...args) {
    modules++;
    return factory.apply(this, args);
  };
  Object.defineProperty(window, '__d', {
    get: () => define && ((factory, ...rest) => define(counted(factory), ...rest)),
    set: value => (define = value),
  });
  requestAnimationFrame(function look() {
    if (!document.querySelector('input')?.checkVisibility()) return requestAnimationFrame(look);
    performance.mark('opened');
    const scripts = performance
      .getEntriesByType('resource')
      .filter(({name, responseEnd}) => responseEnd && new URL(name).pathname.endsWith('.js'));
    const bytes = scripts.reduce((sum, {decodedBodySize}) => sum + decodedBodySize, 0);
    window.opened = {kilobytes: bytes / 1_000, modules};
  });
}`;

/** Notes when the next press comes, when the first figure is drawn after it, and the calls between. */
const watchForFigures = `addEventListener('click', ({timeStamp}) => {
  performance.mark('pressed');
  requestAnimationFrame(function look() {
    if (!document.querySelector('[aria-label^="Gross Revenue"]')) return requestAnimationFrame(look);
    performance.mark('figures');
    const calls = performance
      .getEntriesByType('resource')
      .filter(call => call.initiatorType === 'xmlhttprequest' && call.startTime > timeStamp)
      .map(call => call.toJSON());
    window.login = {time: performance.now() - timeStamp, calls};
  });
}, {once: true, capture: true})`;

interface Opening {
  work: number;
  kilobytes: number;
  modules: number;
}

async function open(page: Page, origin: string): Promise<Opening> {
  // Has to be added before `goto`: it must define `__d` ahead of the bundle, or modules would run
  // uncounted.
  await page.addInitScript(watchForField);
  let opened = {kilobytes: 0, modules: 0};
  // Without `from`, work counts from the start of the trace up to the mark `opened`.
  const {total} = await workOf(
    page,
    async () => {
      await page.goto(origin);
      const noted = await page.waitForFunction('window.opened');
      // `workOf` hands back only its own measurements, so the page's notes leave the callback
      // through `opened`.
      opened = (await noted.jsonValue()) as typeof opened;
    },
    {to: 'opened'},
  );
  return {...opened, work: total};
}

interface Wait {
  startTime: number;
  responseEnd: number;
}

/** The time during which at least one call was under way. */
function timeOf(calls: Wait[]): number {
  let time = 0;
  let waitedUntil = 0;
  for (const {startTime, responseEnd} of calls.toSorted((a, b) => a.startTime - b.startTime)) {
    // A call that lies within an earlier one adds nothing: after one from 0 to 500, a call from
    // 100 to 300 gives 300 - 500, which is cut to 0.
    time += Math.max(0, responseEnd - Math.max(startTime, waitedUntil));
    waitedUntil = Math.max(waitedUntil, responseEnd);
  }
  return time;
}

async function logIn(page: Page, origin: string) {
  const seller = new Seller(page, origin);
  await seller.types('demo', {into: 'Enter your username'});
  await seller.presses('NEXT');
  await seller.types(DEMO_PASSWORD, {into: 'Enter password'});
  // Only one click is noted, so this comes after NEXT and before LOG IN, whose click also sets the
  // mark `pressed`.
  await page.evaluate(watchForFigures);
  let login = {time: 0, calls: [] as Wait[]};
  const {total, taken} = await workOf(
    page,
    async () => {
      await seller.presses('LOG IN');
      const noted = await page.waitForFunction('window.login');
      login = (await noted.jsonValue()) as typeof login;
    },
    {from: 'pressed', to: 'figures'},
  );
  const waiting = timeOf(login.calls);
  // `taken` is subtracted and not `total`, as `login.time` goes by the clock of this machine while
  // `total` is scaled to a cheap phone: 900 ms less 400 of waiting and 300 of work leave 200. Work
  // done while a call is under way is taken off twice, so the result can fall below zero.
  return {work: total, idle: login.time - waiting - taken};
}

/**
 * The limits hold for the app's value divided by that of the empty app, not for the values
 * themselves: 300 ms beside 200 ms give 1.5, which is within 1.7.
 */
const figures = [
  {of: 'work', what: 'work until the first field can be used', unit: 'ms', limit: 1.7},
  {of: 'kilobytes', what: 'scripts loaded until then', unit: 'KB', limit: 1.5},
  {of: 'modules', what: 'modules run until then', unit: 'modules', limit: 1.2},
] as const;

/** The login screen, and home after it, beside an empty app of the same libraries. */
export const benchmark: Benchmark = async ({serve, openPage}) => {
  const emptyAddress = (await serve('emptyApp')).origin;
  const appAddress = (await serve('web')).origin;
  const openings = {app: [] as Opening[], emptyApp: [] as Opening[]};
  const logins: Awaited<ReturnType<typeof logIn>>[] = [];
  // By turns, so that whatever else the machine does slows both alike.
  for (let round = 0; round < ROUNDS; round++) {
    const [emptyApp, app] = [await openPage(), await openPage()];
    openings.emptyApp.push(await open(emptyApp, emptyAddress));
    openings.app.push(await open(app, appAddress));
    logins.push(await logIn(app, appAddress));
    await Promise.all([emptyApp, app].map(page => page.context().close()));
  }
  const emptyWork = median(openings.emptyApp.map(({work}) => work));
  const homeWork = median(logins.map(({work}) => work));
  return [
    ...figures.flatMap(({of, what, unit, limit}): Figure[] => {
      const app = median(openings.app.map(opening => opening[of]));
      const emptyApp = median(openings.emptyApp.map(opening => opening[of]));
      return [
        {what: `Empty app: ${what}`, value: emptyApp, unit},
        {what: `Login: ${what}`, value: app, unit},
        {what: 'The one to the other', value: app / emptyApp, unit: 'times', limit},
      ];
    }),
    {what: 'Home: work from LOG IN to the figures of the day', value: homeWork, unit: 'ms'},
    {
      what: 'That to the opening of the empty app',
      value: homeWork / emptyWork,
      unit: 'times',
      limit: 1.5,
    },
    {
      what: 'Home: time until then in which nothing is done',
      // Pauses of the app's own are there in every round.
      value: Math.max(0, Math.min(...logins.map(({idle}) => idle))),
      unit: 'ms',
      limit: 300,
    },
  ];
};
