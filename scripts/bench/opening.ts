import {median, type Benchmark, type Scene} from './benchmark';

const ROUNDS = 9;

/** Notes when the first field can be typed into. */
const watchForField = `requestAnimationFrame(function look() {
  if (document.querySelector('input')?.checkVisibility()) window.usableAt = performance.now();
  else requestAnimationFrame(look);
})`;

async function opening(origin: string, {openPage}: Scene): Promise<number> {
  const page = await openPage();
  await page.addInitScript(watchForField);
  await page.goto(origin);
  const usableAt = await page.waitForFunction('window.usableAt');
  const duration = Number(await usableAt.jsonValue());
  await page.context().close();
  return duration;
}

export const benchmark: Benchmark = async scene => {
  const emptyAddress = (await scene.serve('emptyApp')).origin;
  const appAddress = (await scene.serve('web')).origin;
  const durations = {app: [] as number[], emptyApp: [] as number[]};
  // By turns, so that whatever else the machine does slows both alike.
  for (let round = 0; round < ROUNDS; round++) {
    durations.emptyApp.push(await opening(emptyAddress, scene));
    durations.app.push(await opening(appAddress, scene));
  }
  const app = median(durations.app);
  const emptyApp = median(durations.emptyApp);
  return [
    {what: 'Opening an empty app', value: emptyApp, unit: 'ms'},
    {what: 'Opening the login screen', value: app, unit: 'ms'},
    {what: 'The one to the other', value: app / emptyApp, unit: 'times', limit: 1.3},
  ];
};
