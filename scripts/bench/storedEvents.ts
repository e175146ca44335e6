import {type Page} from 'playwright-core';
import appConfig from '../../app.config';
import {openSecureStore} from '../../src/platform/secureStore.web';

const PAGES = 200;
const PAGE = 50;

/** Events as the app stores them, fifty a page, after weeks without network. */
function storedEvents(): Record<string, string> {
  const stored: Record<string, string> = {};
  globalThis.localStorage = {
    setItem: (key: string, value: string) => (stored[key] = value),
  } as unknown as Storage;

  const store = openSecureStore('device-storage', appConfig.extra?.DEVICE_STORAGE_KEY);
  for (let page = 1; page <= PAGES; page++) {
    const events = Array.from({length: PAGE}, (_, index) => event(page * PAGE + index));
    store.set(`EVENTS_QUILLO_${page}`, JSON.stringify(events));
  }
  store.set('EVENTS_QUILLO_PAGES', JSON.stringify({first: 1, last: PAGES}));
  return stored;
}

const event = (number: number) => ({
  event_id: number.toString(16).padStart(32, '0'),
  seller_id: '3f1c9a7be2d84c55',
  category: 'Listings',
  action: 'L1_SEARCH_CLICK',
  value: 0,
  timestamp: 1_790_000_000_000 + number,
  version: '21.0.0_v0',
  experiment_id: '',
});

const watchFrames = `{
  let last = performance.now();
  window.longestFrame = 0;
  requestAnimationFrame(function next(now) {
    window.longestFrame = Math.max(window.longestFrame, now - last);
    last = now;
    requestAnimationFrame(next);
  });
}`;

/** The longest time between two frames until `isOver`, in milliseconds. */
async function longestFrame(page: Page, isOver: () => Promise<unknown>): Promise<number> {
  await page.evaluate(watchFrames);
  await isOver();
  return Number(await page.evaluate('window.longestFrame'));
}

/** Ten thousand stored events go out while the seller looks at the app, after a time without any. */
export async function sendStoredEvents(page: Page, origin: string) {
  const {request} = page;
  const plan = (answer: object) =>
    request.post(`${origin}/sandbox/next`, {data: {path: '/ingestion/event', ...answer}});

  // The app tries at once, but what counts is the next time, when it has started.
  await plan({status: 500, times: 1_000});
  await page.addInitScript(stored => Object.assign(localStorage, stored), storedEvents());
  await page.goto(origin);
  const button = page.getByText('NEXT');
  await button.waitFor();
  await page.waitForTimeout(6_000);
  const idle = await longestFrame(page, () => page.waitForTimeout(5_000));
  await request.post(`${origin}/sandbox/reset`);

  // Its event takes the stored ones along; their first batch waits until the press is drawn.
  await plan({delay: 2_000});
  await button.click();
  await page.waitForTimeout(1_000);

  let ids: string[] = [];
  const sending = await longestFrame(page, async () => {
    while (ids.length < PAGES * PAGE) {
      await page.waitForTimeout(500);
      const events = await request.get(`${origin}/sandbox/events`);
      ids = (await events.json()).map(({event_id}: {event_id: string}) => event_id);
    }
  });
  return {idle, sending, sentTwice: ids.length - new Set(ids).size};
}
