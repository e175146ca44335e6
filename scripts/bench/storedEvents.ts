import appConfig from '../../app.config';
import {openSecureStore} from '../../src/platform/secureStore.web';
import {type Benchmark} from './benchmark';
import {workOf} from './work';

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

/** Ten thousand stored events go out while the seller looks at the app, after a time without any. */
export const benchmark: Benchmark = async ({serve, openPage}) => {
  const {origin, marketplace} = await serve('web');
  const page = await openPage();

  // The app tries at once, but what counts is the next time, when it has started.
  marketplace.next({path: '/ingestion/event', status: 500, times: 1_000});
  await page.addInitScript(stored => Object.assign(localStorage, stored), storedEvents());
  await page.goto(origin);
  const button = page.getByText('NEXT');
  await button.waitFor();
  await page.waitForTimeout(6_000);
  const {longest: idle} = await workOf(page, () => page.waitForTimeout(5_000));
  marketplace.reset();

  // Its event takes the stored ones along; their first batch waits until the press is drawn.
  marketplace.next({path: '/ingestion/event', delay: 2_000});
  await button.click();
  await page.waitForTimeout(1_000);

  let ids: string[] = [];
  const {longest: sending} = await workOf(page, async () => {
    while (ids.length < PAGES * PAGE) {
      await page.waitForTimeout(500);
      const events = await fetch(`${origin}/sandbox/events`);
      ids = (await events.json()).map(({event_id}: {event_id: string}) => event_id);
    }
  });
  await page.context().close();
  return [
    {what: 'Longest frame of an idle app', value: idle, unit: 'ms'},
    {
      what: 'Longest frame while 10,000 stored events go out',
      value: sending,
      unit: 'ms',
      limit: idle + 33, // two frames
    },
    {what: 'Events sent twice', value: ids.length - new Set(ids).size, unit: 'events', limit: 0},
  ];
};
