import {act, renderHook} from '@testing-library/react-native';
import type * as FakeNetwork from '@/platform/__mocks__/network';
import {moment} from '@test/moment';
import {whileChanging} from '@/runtime/renewal';
import {resetAllUserStores} from '@/runtime/storage';
import {listMapConcatenator} from './listMap';
import {type RequestResult} from './MakeRequest';
import {changeRow, removeRow, renewRow} from './rows';
import {usePaginationReq} from './usePaginationReq';

const {bringNetworkBack} = jest.requireMock<typeof FakeNetwork>('@/platform/network');

interface Page {
  rows: {id: string; text: string}[];
  next?: string;
}

const concatenator = listMapConcatenator({
  getList: (page: Page) => page.rows,
  getItemId: row => row.id,
  pageSize: 3,
});

/** A server's list in pages of three. */
function server(letters: string) {
  const list = {rows: [...letters], asked: [] as number[], down: false};
  const fetchPage = async (pageNo: number, _query: string): Promise<RequestResult<Page>> => {
    list.asked.push(pageNo);
    const rows = list.rows.slice(3 * (pageNo - 1), 3 * pageNo);
    await new Promise(setImmediate);
    if (list.down) return {error: {message: 'Down', isLost: true}};
    return {data: {rows: rows.map(id => ({id, text: `${id}${list.asked.length}`}))}};
  };
  return {list, fetchPage};
}

async function openList(letters: string) {
  const {list, fetchPage} = server(letters);
  const {result} = renderHook(() => usePaginationReq(fetchPage, {concatenator}));
  await act(() => result.current.actions.refresh(''));
  const shown = () =>
    result.current.helpers
      .getList()
      .map(row => row.id)
      .join('');
  return {list, shown, result, next: () => act(() => result.current.actions.next(''))};
}

test('a failed page is asked for again, and none is lost', async () => {
  const {list, shown, result, next} = await openList('abcdefgh');
  list.down = true;
  await next();
  expect(result.current.request).toMatchObject({
    nextLoading: false,
    error: null,
    nextError: {message: 'Down'},
  });
  list.down = false;
  await next();
  await next();
  expect([shown(), list.asked]).toEqual(['abcdefgh', [1, 2, 2, 3]]);
  expect(result.current.request.data?.hasMore).toBe(false);
});

test('while a newer refresh runs, the older answer changes nothing and no next page is asked for', async () => {
  const {fetchPage} = server('abcdef');
  const answer = moment();
  const waitFor = async (pageNo: number, comes: Promise<void> | null) => {
    const page = await fetchPage(pageNo, '');
    await comes;
    return page;
  };
  const {result} = renderHook(() => usePaginationReq(waitFor, {concatenator}));
  const {refresh, next} = result.current.actions;
  let newer: Promise<void>;
  await act(async () => {
    const older = refresh(null);
    newer = refresh(answer.comes);
    await older;
    await next(null);
  });
  expect(result.current.request).toMatchObject({loading: true, nextLoading: false, data: null});
  answer.come();
  await act(() => newer);
  expect(result.current.request).toMatchObject({loading: false, data: {order: ['a', 'b', 'c']}});
});

test.each([
  ['one row of a full page', 'abcdefgh', ['a'], 'bcdefgh'],
  ['more rows than a page has', 'abcdefghijkl', ['a', 'b', 'd', 'f'], 'ceghijkl'],
])('rows that leave take no others with them: %s', async (_case, letters, handled, rest) => {
  const {list, shown, result, next} = await openList(letters);
  await next();
  list.rows = list.rows.filter(id => !handled.includes(id));
  act(() => handled.forEach(id => removeRow(concatenator, id)));
  while (result.current.request.data?.hasMore) await next();
  expect(shown()).toBe(rest);
});

test.each([
  ['second', 'abcdefgh', 0],
  ['last', 'abcdefg', 1],
])('a row may leave while the %s page is on its way', async (_page, letters, pagesBefore) => {
  const {list, shown, result, next} = await openList(letters);
  for (let page = 0; page < pagesBefore; page++) await next();
  list.rows = [...letters.slice(1)];
  await act(async () => {
    const page = result.current.actions.next('');
    removeRow(concatenator, 'a');
    await page;
  });
  while (result.current.request.data?.hasMore) await next();
  expect([...shown()].sort().join('')).toBe(letters.slice(1));
});

test('a row that comes again keeps its place and shows its newest text', async () => {
  const {list, shown, result, next} = await openList('abcdef');
  const before = result.current.request.data;
  list.rows.unshift('new');
  await next();
  expect(shown()).toBe('abcdef'.slice(0, 5));
  expect(result.current.request.data?.items.c.text).toBe('c2');
  expect(before?.items.c.text).toBe('c1');
});

test('after a change the list shows its pages as they are now; where one fails, as soon as it can', async () => {
  const {list, shown, next} = await openList('abcdefgh');
  const after = (event: () => unknown) =>
    act(async () => {
      await event();
      await jest.advanceTimersByTimeAsync(20);
    });
  const renew = () => after(() => whileChanging(['orders'], async () => {}));
  list.rows = [...'bcdefgh'];
  act(() => removeRow(concatenator, 'a'));
  await renew();
  expect(shown()).toBe('bcd');
  list.rows = [...'abcdefgh'];
  await renew();
  await next();
  list.rows = [...'acdefgh'];
  list.down = true;
  await renew();
  expect(shown()).toBe('abcdef');
  list.down = false;
  await after(bringNetworkBack);
  expect(shown()).toBe('acdefg');
  await next();
  expect(shown()).toBe('acdefgh');
});

test('a change is shown also when the seller wants a further page while the list follows it', async () => {
  const {list, shown, result, next} = await openList('abcdefghi');
  await next();
  list.rows = [...'bcdefghi'];
  await act(async () => {
    await whileChanging(['orders'], async () => {});
    while (list.asked.length < 4) await jest.advanceTimersByTimeAsync(1);
    await result.current.actions.next('');
    await jest.advanceTimersByTimeAsync(20);
  });
  expect(shown()).toBe('bcdefghi');
});

test('each page shows what has changed as soon as it has come; until then its old rows stand', async () => {
  const {list, fetchPage} = server('abcdefghi');
  const answers: (() => void)[] = [];
  const {result} = renderHook(() =>
    usePaginationReq(
      async (pageNo: number, query: string) => {
        const page = await fetchPage(pageNo, query);
        await new Promise<void>(resolve => answers.push(resolve));
        return page;
      },
      {concatenator},
    ),
  );
  const {refresh, next, renew} = result.current.actions;
  const answer = async () => {
    await act(async () => {
      while (!answers.length) await new Promise(setImmediate);
      answers.pop()?.();
    });
    return result.current.helpers
      .getList()
      .map(({id}) => id)
      .join('');
  };
  act(() => void refresh(''));
  await answer();
  act(() => void next(''));
  expect(await answer()).toBe('abcdef');
  list.rows = [...'xbcdfghi'];
  act(() => void renew());
  expect([await answer(), await answer()]).toEqual(['xbcdef', 'xbcdfg']);
});

test('a row that the seller has changed stays so, also when an answer comes that was asked for before', async () => {
  const {list, shown, result, next} = await openList('abcdefgh');
  await next();
  const renewed = result.current.actions.renew();
  await act(async () => {
    void renewRow(concatenator, 'b', async id => {
      await renewed;
      return {data: {id, text: 'packed'}};
    });
    await new Promise(setImmediate);
    changeRow(concatenator, 'b', row => ({...row, text: 'dispatched'}));
    removeRow(concatenator, 'a');
  });
  const textOfB = () => result.current.helpers.getList().find(({id}) => id === 'b')?.text;
  expect([shown(), textOfB()]).toEqual(['bcdef', 'dispatched']);
  await act(() => renewed);
  expect([shown(), textOfB()]).toEqual(['bcdef', 'dispatched']);
  // The next one knows by itself.
  list.rows = [...'bcdefgh'];
  await act(() => result.current.actions.renew());
  expect([shown(), textOfB()]).toEqual(['bcdefg', expect.stringMatching(/^b\d/)]);
});

test.each([
  ['first', 10, 20],
  ['last', 20, 10],
])(
  'of two looks at a row the later one counts, also when the earlier ends %s',
  async (_case, earlier, later) => {
    const {result} = await openList('abc');
    const look = (text: string, delay: number) =>
      renewRow(
        concatenator,
        'b',
        id => new Promise(resolve => setTimeout(resolve, delay, {data: {id, text}})),
      );
    void look('packed', earlier);
    void look('dispatched', later);
    await act(() => jest.advanceTimersByTimeAsync(30));
    expect(result.current.helpers.getList()[1].text).toBe('dispatched');
  },
);

test('a change made to an earlier list loses no row of later pages', async () => {
  const {shown, result, next} = await openList('abcdefgh');
  const first = result.current.request.data;
  await next();
  act(() => result.current.actions.setState({data: first}));
  await next();
  await next();
  expect(shown()).toBe('abcdefgh');
});

test('after the last page nothing is asked for, also by a list that is still drawn without it', async () => {
  const {list, next} = await openList('abcd');
  await next();
  await next();
  expect(list.asked).toEqual([1, 2]);
});

test('pages told by an id are asked for by the id that the page before gave', async () => {
  const asked: (string | null)[] = [];
  const fetchPage = async (pageId: string | null) => {
    asked.push(pageId);
    const rows = [...'abc'].map(letter => ({id: `${letter} of ${pageId}`, text: ''}));
    return {data: {rows, next: `p${asked.length}`}};
  };
  const {result} = renderHook(() =>
    usePaginationReq(fetchPage, {concatenator, getPageId: page => page.next}),
  );
  const {refresh, next, renew} = result.current.actions;
  await act(() => refresh());
  await act(() => next());
  await act(() => next());
  await act(() => refresh());
  await act(() => renew());
  await act(() => next());
  expect(asked).toEqual([null, 'p1', 'p2', null, null, 'p5']);
});

test('a list told by ids ends with its last page, also when a row left meanwhile', async () => {
  const pages: Record<string, Page> = {
    first: {rows: [...'abc'].map(id => ({id, text: ''})), next: 'last'},
    last: {rows: [{id: 'd', text: ''}]},
  };
  const fetchPage = async (pageId: string | null) => ({data: pages[pageId ?? 'first']});
  const {result} = renderHook(() =>
    usePaginationReq(fetchPage, {concatenator, getPageId: page => page.next}),
  );
  const {refresh, next} = result.current.actions;
  await act(() => refresh());
  await act(async () => {
    const page = next();
    removeRow(concatenator, 'a');
    await page;
  });
  expect(result.current.request.data).toMatchObject({order: ['b', 'c', 'd'], hasMore: false});
});

test('what was shown for other arguments stands until its new first page is there', async () => {
  const fetchPage = async (_pageNo: number, tab: string): Promise<RequestResult<Page>> => {
    await new Promise(setImmediate);
    return {data: {rows: [{id: tab, text: ''}]}};
  };
  const {result} = renderHook(() => usePaginationReq(fetchPage, {concatenator}));
  const choose = (tab: string) => act(() => result.current.actions.refresh(tab));
  const shown = () => {
    const {loading, data} = result.current.request;
    return loading ? 'loading' : data?.order.join('');
  };
  await choose('new');
  let arrives: Promise<void>;
  act(() => void (arrives = result.current.actions.refresh('packed')));
  expect(shown()).toBe('loading');
  await act(() => arrives);
  act(() => void (arrives = result.current.actions.refresh('new')));
  expect(shown()).toBe('new');
  await act(() => arrives);
});

test('a kept list is there at once at the next visit, with what was done since, but not for the next seller', async () => {
  const {fetchPage} = server('abc');
  const visit = async () => {
    const {result, unmount} = renderHook(() =>
      usePaginationReq(fetchPage, {concatenator, isKept: true}),
    );
    let arrives: Promise<void>;
    act(() => void (arrives = result.current.actions.refresh('')));
    const atOnce = result.current.helpers.getList().map(row => row.text);
    await act(() => arrives);
    unmount();
    return atOnce;
  };
  expect(await visit()).toEqual([]);
  expect(await visit()).toEqual(['a1', 'b1', 'c1']);
  changeRow(concatenator, 'b', row => ({...row, text: 'dispatched'}));
  expect(await visit()).toEqual(['a2', 'dispatched', 'c2']);
  resetAllUserStores();
  expect(await visit()).toEqual([]);
});

test('a kept list whose first page fails goes on after the rows that it shows', async () => {
  const {list, fetchPage} = server('abcdefgh');
  const visit = () => renderHook(() => usePaginationReq(fetchPage, {concatenator, isKept: true}));
  const {result: first, unmount} = visit();
  await act(() => first.current.actions.refresh(''));
  await act(() => first.current.actions.next(''));
  unmount();
  const {result} = visit();
  list.down = true;
  await act(() => result.current.actions.refresh(''));
  list.down = false;
  await act(() => result.current.actions.next(''));
  expect(result.current.request.data?.order.join('')).toBe('abcdef');
});

test('a seller at the end of the old rows gets the next ones once the first page is new', async () => {
  const {list, shown, result} = await openList('abcdef');
  await act(async () => {
    const refreshed = result.current.actions.refresh('');
    await result.current.actions.next('');
    await refreshed;
    await jest.advanceTimersByTimeAsync(10);
  });
  expect([shown(), list.asked]).toEqual(['abcdef', [1, 1, 2]]);
});

test('a page that got no answer is asked for again once there is a network', async () => {
  const {list, shown, next} = await openList('abcdef');
  list.down = true;
  await next();
  list.down = false;
  await act(async () => bringNetworkBack());
  expect(shown()).toBe('abcdef');
});

// Never run: the compiler checks it.
export function PaginationTypes() {
  const {fetchPage} = server('');
  const {request, actions} = usePaginationReq(fetchPage, {concatenator});
  // @ts-expect-error the query is missing
  void actions.next();
  // @ts-expect-error rows have no such field
  void request.data?.items.a.title;
  // @ts-expect-error these pages are told by number
  usePaginationReq(fetchPage, {concatenator, getPageId: page => page.next});
  // @ts-expect-error nothing tells when the list ends
  listMapConcatenator({getList: (page: Page) => page.rows, getItemId: row => row.id});
}
