import {listMapConcatenator} from '../../src/runtime/net/listMap';

const ROWS = 10;
const LISTS = 500;

interface Row {
  id: string;
}

const fetchPage = (pageNo: number): Row[] =>
  Array.from({length: ROWS}, (_, row) => ({id: `OD${331_000_000_000 + pageNo * ROWS + row}`}));

const join = listMapConcatenator({
  getList: (page: Row[]) => page,
  getItemId: row => row.id,
  pageSize: ROWS,
});

const median = (values: number[]): number => values.sort((a, b) => a - b)[values.length >> 1];

/** What it takes to add an early and a late page to a list, in microseconds. */
export function addPages() {
  const durations: number[][] = [];
  for (let run = 0; run < LISTS; run++) {
    let list = null;
    for (let pageNo = 1; pageNo <= 200; pageNo++) {
      const page = fetchPage(pageNo);
      const start = performance.now();
      list = join(list, page, {pageNo});
      (durations[pageNo] ??= []).push((performance.now() - start) * 1_000);
    }
  }
  return {page2: median(durations[2]), page200: median(durations[200])};
}
