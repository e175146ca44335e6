import {type Page} from 'playwright-core';
import {type BuiltApp} from '../../sandbox/builtApp';
import {type BuildName} from '../builds';

/** One line of the table. */
export interface Figure {
  what: string;
  value: number;
  unit: 'ms' | 'µs' | 'KB' | 'modules' | 'times' | 'rows' | 'events' | '';
  /** More than this is too much. */
  limit?: number;
}

export interface Scene {
  serve(build: BuildName): Promise<BuiltApp>;
  /** A fresh browser, at a quarter of this machine's speed: about that of a cheap phone. */
  openPage(): Promise<Page>;
}

/** What each file of this folder exports as `benchmark`. */
export type Benchmark = (scene: Scene) => Promise<Figure[]>;

export function median(values: number[]): number {
  return values.toSorted((a, b) => a - b)[values.length >> 1];
}

const watchFrames = `{
  let last = performance.now();
  window.longestFrame = 0;
  requestAnimationFrame(function next(now) {
    window.longestFrame = Math.max(window.longestFrame, now - last);
    last = now;
    requestAnimationFrame(next);
  });
}`;

/** The longest time between two frames while something goes on, in milliseconds. */
export async function longestFrame(page: Page, during: () => Promise<unknown>): Promise<number> {
  await page.evaluate(watchFrames);
  await during();
  return Number(await page.evaluate('window.longestFrame'));
}

/**
 * Leafs through a long list at a steady pace. `countRows` runs on the page: how many rows stand there.
 */
export async function scrollThrough(page: Page, countRows: string) {
  const devTools = await page.context().newCDPSession(page);
  const scroll = () =>
    devTools.send('Input.synthesizeScrollGesture', {
      x: 195,
      y: 600,
      yDistance: -5_000,
      speed: 2_000,
    });

  const frames: number[] = [];
  const rows: number[] = [];
  for (let round = 0; round < 9; round++) {
    frames.push(await longestFrame(page, scroll));
    rows.push(Number(await page.evaluate(countRows)));
  }
  // What the app itself does at length shows in every round; what else the machine does, does not.
  return {longestFrame: Math.min(...frames), rows: Math.max(...rows)};
}
