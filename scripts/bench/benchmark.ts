import {type Page} from 'playwright-core';
import {type OwnMarketplace} from '../../sandbox/ownMarketplace';
import {type BuildName} from '../builds';

/** One line of the table. */
export interface Figure {
  what: string;
  value: number;
  unit: 'ms' | 'µs' | 'KB' | 'modules' | 'times' | 'rows' | 'events' | '';
  /** More than this is too much. */
  limit?: number;
  note?: string;
}

export interface Scene {
  serve(build: BuildName): Promise<OwnMarketplace>;
  /** A fresh browser. */
  openPage(): Promise<Page>;
}

/** What each file of this folder exports as `benchmark`. */
export type Benchmark = (scene: Scene) => Promise<Figure[]>;

export function median(values: number[]): number {
  return values.toSorted((a, b) => a - b)[values.length >> 1];
}
