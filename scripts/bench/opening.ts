import {median, type Benchmark, type Scene} from './benchmark';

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
    const after = performance.now();
    const scripts = performance
      .getEntriesByType('resource')
      .filter(({name, responseEnd}) => responseEnd && new URL(name).pathname.endsWith('.js'));
    const bytes = scripts.reduce((sum, {decodedBodySize}) => sum + decodedBodySize, 0);
    window.opened = {after, kilobytes: bytes / 1_000, modules};
  });
}`;

interface Opening {
  after: number;
  kilobytes: number;
  modules: number;
}

async function open(origin: string, {openPage}: Scene): Promise<Opening> {
  const page = await openPage();
  await page.addInitScript(watchForField);
  await page.goto(origin);
  const opened = await page.waitForFunction('window.opened');
  const opening = (await opened.jsonValue()) as Opening;
  await page.context().close();
  return opening;
}

const figures = [
  {of: 'after', what: 'time until the first field can be used', unit: 'ms', limit: 1.5},
  {of: 'kilobytes', what: 'scripts loaded until then', unit: 'KB', limit: 1.5},
  {of: 'modules', what: 'modules run until then', unit: 'modules', limit: 1.2},
] as const;

/** The login screen beside an empty app of the same libraries. */
export const benchmark: Benchmark = async scene => {
  const emptyAddress = (await scene.serve('emptyApp')).origin;
  const appAddress = (await scene.serve('web')).origin;
  const openings = {app: [] as Opening[], emptyApp: [] as Opening[]};
  // By turns, so that whatever else the machine does slows both alike.
  for (let round = 0; round < ROUNDS; round++) {
    openings.emptyApp.push(await open(emptyAddress, scene));
    openings.app.push(await open(appAddress, scene));
  }
  return figures.flatMap(({of, what, unit, limit}) => {
    const app = median(openings.app.map(opening => opening[of]));
    const emptyApp = median(openings.emptyApp.map(opening => opening[of]));
    return [
      {what: `Empty app: ${what}`, value: emptyApp, unit},
      {what: `Login: ${what}`, value: app, unit},
      {what: 'The one to the other', value: app / emptyApp, unit: 'times', limit},
    ];
  });
};
