/*
 * Times how long `join` takes to add a page to a growing list. Each of 500 runs builds a list of
 * 200 pages from nothing, and the medians for pages 2 and 200 are set side by side.
 */
import {listMapConcatenator} from '../../src/runtime/net/listMap';
import {median, type Benchmark} from './benchmark';

const ROWS = 10;
const LISTS = 500;

interface Row {
  id: string;
}

/**
 * Ids run on without gaps or repeats: page 1 ends with OD331000000019, page 2 begins with
 * OD331000000020.
 */
const fetchPage = (pageNo: number): Row[] =>
  Array.from({length: ROWS}, (_, row) => ({id: `OD${331_000_000_000 + pageNo * ROWS + row}`}));

const join = listMapConcatenator({
  getList: (page: Row[]) => page,
  getItemId: row => row.id,
  pageSize: ROWS,
});

/** Adding page 200 to a list costs what adding page 2 costs. */
export const benchmark: Benchmark = async () => {
  const durations: number[][] = [];
  for (let run = 0; run < LISTS; run++) {
    let list = null;
    for (let pageNo = 1; pageNo <= 200; pageNo++) {
      const page = fetchPage(pageNo);
      // The clock starts after the page is made, so only `join` is timed.
      const start = performance.now();
      list = join(list, page, {pageNo});
      (durations[pageNo] ??= []).push((performance.now() - start) * 1_000);
    }
  }
  const [page2, page200] = [median(durations[2]), median(durations[200])];
  return [
    {what: 'Adding page 2 to a list', value: page2, unit: 'µs'},
    {what: 'Adding page 200 to a list', value: page200, unit: 'µs', limit: 2 * page2},
  ];
};
