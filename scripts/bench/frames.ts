import {type Page} from 'playwright-core';
import {Seller} from '../../e2e/Seller';
import {type BuildName} from '../builds';
import {type Benchmark, type Figure} from './benchmark';
import {workOf} from './work';

const ROUNDS = 7;
const ROWS = 2_000;

const FRAME = 1_000 / 60;

/** Half a screen at a time, as a finger in a hurry does. */
async function scroll(page: Page, steps = 40, direction = 1) {
  await page.mouse.move(195, 500);
  for (let step = 0; step < steps; step++) {
    await page.mouse.wheel(0, 400 * direction);
    await page.waitForTimeout(100);
  }
}

async function scrollDownAndUp(page: Page) {
  await scroll(page, 10);
  await scroll(page, 10, -1);
}

async function openDrawer(page: Page) {
  await page.getByText('Choose a city').click();
  await page.getByRole('radio').first().waitFor();
  await page.getByText('Cancel').click();
  await page.getByText('Cancel').waitFor({state: 'detached'});
}

/** The shop's listings over and over, as if the seller had scrolled through them all before. */
const fillShop = (page: Page) =>
  page.route('**/listings/search', async route => {
    const response = await route.fetch();
    const {data, ...reply} = await response.json();
    const rows = Array.from({length: ROWS}, (_, row) => ({
      ...data[row % data.length],
      key: `LST${row}`,
    }));
    await route.fulfill({response, json: {...reply, total: ROWS, hasMore: false, data: rows}});
  });

interface Scene {
  what: string;
  build: BuildName;
  path: string;
  /** Stands there once the screen does. */
  sign: string;
  act: (page: Page) => Promise<void>;
  /** How the text begins that each row has once. */
  row?: string;
  /** How many frames it may be behind a list that does nothing but scroll. */
  frames: number;
}

interface Stage extends Scene {
  page: Page;
  longest: number[];
  rows: number;
}

const scenes: readonly Scene[] = [
  {
    what: `${ROWS} plain rows scroll`,
    build: 'emptyApp',
    path: '/rows',
    sign: 'Row 3',
    act: scroll,
    row: 'Row',
    frames: 0,
  },
  {
    what: `${ROWS} orders scroll`,
    build: 'gallery',
    path: '/gallery?panel=longList',
    sign: 'OD331000000',
    act: scroll,
    row: 'OD331',
    frames: 1,
  },
  {
    what: `${ROWS} listings scroll`,
    build: 'web',
    path: '/listings/listingsList?status=ACTIVE',
    sign: 'Fulfilment',
    act: scroll,
    row: 'SKU',
    frames: 2,
  },
  {
    what: 'the dashboard scrolls',
    build: 'web',
    path: '/homepage',
    sign: 'Business Notifications',
    act: scrollDownAndUp,
    frames: 1,
  },
  {
    what: 'a drawer opens',
    build: 'gallery',
    path: '/gallery?panel=select',
    sign: 'Choose a city',
    act: openDrawer,
    frames: 4,
  },
];

const countRows = (page: Page, row: string) =>
  page.evaluate(
    start =>
      [...document.querySelectorAll('div')].filter(
        text => !text.childElementCount && text.textContent?.startsWith(start),
      ).length,
    row,
  );

/** How long the app keeps a finger waiting at the most, beside a list that does nothing but scroll. */
export const benchmark: Benchmark = async ({serve, openPage}) => {
  const stages: Stage[] = [];
  for (const scene of scenes) {
    const {origin} = await serve(scene.build);
    const page = await openPage();
    const seller = new Seller(page, origin);
    if (scene.build !== 'emptyApp') {
      await seller.logsIn('demo');
      await page.waitForURL('**/homepage');
      await fillShop(page);
    }
    await seller.opens(scene.path);
    await seller.sees(scene.sign);
    stages.push({...scene, page, longest: [], rows: 0});
  }
  // By turns, so that whatever else the machine does slows all alike.
  for (let round = 0; round < ROUNDS; round++) {
    for (const stage of stages) {
      const {page, act, row} = stage;
      stage.longest.push((await workOf(page, () => act(page))).longest);
      if (row) stage.rows = Math.max(stage.rows, await countRows(page, row));
    }
  }
  await Promise.all(stages.map(({page}) => page.context().close()));
  // What the app itself does at length shows in every round; a memory that is tidied up does not.
  const frameOf = ({longest}: Stage) => Math.min(...longest);
  const plain = frameOf(stages[0]);
  return stages.flatMap((stage): Figure[] => [
    {
      what: `Longest frame while ${stage.what}`,
      value: frameOf(stage),
      unit: 'ms',
      limit: stage.frames ? plain + stage.frames * FRAME : undefined,
    },
    ...(stage.row
      ? ([
          {
            what: 'Of these rows are on the page at once',
            value: stage.rows,
            unit: 'rows',
            limit: 80,
          },
        ] as const)
      : []),
  ]);
};
