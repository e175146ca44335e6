import {act, renderHook} from '@testing-library/react-native';
import {type RequestResult} from '@/runtime/net';
import {resetAllUserStores} from '@/runtime/storage';
import {
  appStore,
  GetRequestStates,
  HandleRequestReducer,
  injectReducer,
  MakeRequestAction,
  PaginatedReducer,
  PaginationActionCreator,
  watch,
  type PageInfo,
} from '.';

const pause = (ms: number) => jest.advanceTimersByTimeAsync(ms);

async function fetchTicket(id: string, delay = 0): Promise<RequestResult<string>> {
  await pause(delay);
  return id === 'none' ? {error: {message: 'Gone'}} : {data: id};
}

const TICKET = GetRequestStates<string>('test/ticket');
const getTicket = MakeRequestAction(fetchTicket, TICKET);
const useTicket = injectReducer('ticket', HandleRequestReducer(TICKET, {loading: true}));
const ticket = () => appStore.getState().ticket;

test('a request runs through its slice, and of two calls the newer one counts', async () => {
  const older = appStore.dispatch(getTicket('old', 10));
  expect(await appStore.dispatch(getTicket('new'))).toEqual({data: 'new'});
  expect(await older).toEqual({error: 'CANCELLED'});
  expect(ticket()).toEqual({loading: false, data: 'new', error: null});

  const {result} = renderHook(useTicket);
  await act(() => appStore.dispatch(getTicket('none')));
  expect(result.current).toEqual({loading: false, data: null, error: {message: 'Gone'}});
});

test.each([
  ['a reset', () => appStore.dispatch(TICKET.RESET())],
  ['a logout', resetAllUserStores],
])('%s empties the slice, and the answer on its way stays out', async (_name, empty) => {
  await appStore.dispatch(getTicket('seen'));
  const late = appStore.dispatch(getTicket('late', 5));
  empty();
  expect(await late).toEqual({error: 'CANCELLED'});
  expect(ticket()).toEqual({loading: true, data: null, error: null});
});

test('a paged list asks for a failed page again and starts afresh for another query', async () => {
  const asked: string[] = [];
  let isDown = false;
  async function fetchRows(pageNo: number, query: string): Promise<RequestResult<string[]>> {
    asked.push(query + pageNo);
    return isDown ? {error: {message: 'Down'}} : {data: [query + pageNo]};
  }
  const ROWS = GetRequestStates<PageInfo<string>>('test/rows');
  const {getFirstPage, getNextPage} = PaginationActionCreator(fetchRows, ROWS, {
    startPage: 0,
    getPageInfo: (list, pageNo) => ({list, hasMore: pageNo < 1}),
  });
  injectReducer('rows', PaginatedReducer(ROWS));
  const rows = () => appStore.getState().rows;

  await getFirstPage('a');
  isDown = true;
  await getNextPage('a');
  expect(rows()).toMatchObject({error: {message: 'Down'}, data: {list: ['a0']}});
  isDown = false;
  await getNextPage('a');
  expect(rows()).toMatchObject({error: null, data: {list: ['a0', 'a1'], hasMore: false}});
  await getFirstPage('b');
  expect(rows()).toMatchObject({loading: false, data: {list: ['b0'], hasMore: true}});
  expect(asked).toEqual(['a0', 'a1', 'a1', 'b0']);
});

test('a watcher sees what the reducers made of its action, and can be ended while it waits', async () => {
  const seen: unknown[] = [];
  const stop = watch({
    actionCreator: TICKET.SUCCESS,
    effect: async ({payload}, {getState, delay}) => {
      seen.push(getState().ticket);
      await delay(5);
      seen.push(`${payload} after a pause`);
    },
  });
  await appStore.dispatch(getTicket('1'));
  await pause(10);
  await appStore.dispatch(getTicket('2'));
  stop({cancelActive: true});
  await pause(10);
  expect(seen).toEqual([
    {loading: false, data: '1', error: null},
    '1 after a pause',
    {loading: false, data: '2', error: null},
  ]);
});
