import {act, renderHook} from '@testing-library/react-native';
import {asyncStore} from '@/platform/asyncStore';
import {resetAllUserStores} from '@/runtime/storage';
import {type RequestResult} from './MakeRequest';
import * as requestCache from './requestCache';
import {useRequest} from './useRequest';

const kept = {data: 'kept'};
const fresh = {data: 'fresh'};
const failure = {error: {message: 'Down'}};

/** Asks once and tells what the screen showed at once, and what in the end. */
async function shownBy(
  strategy: requestCache.CacheOptions['strategy'],
  answer: RequestResult<string>,
  argument: unknown = 'ACTIVE',
) {
  const request = jest.fn(async (_argument: unknown) => answer);
  const {result, unmount} = renderHook(() => useRequest(request, {cache: {id: 'list', strategy}}));
  const shown = () => {
    const [{loading, data, error}] = result.current;
    return loading ? 'loader' : (error?.message ?? data);
  };
  let call: Promise<unknown>;
  act(() => void (call = result.current[1].fetch(argument)));
  const atOnce = shown();
  await act(() => call);
  const inTheEnd = shown();
  unmount();
  return [atOnce, inTheEnd, request.mock.calls.length];
}

beforeEach(() => resetAllUserStores());

test.each([
  ['SWR', fresh, ['kept', 'fresh', 1]],
  ['SWR', failure, ['kept', 'kept', 1]],
  ['CACHE_FIRST', fresh, ['kept', 'kept', 0]],
  ['NETWORK_FIRST', fresh, ['loader', 'fresh', 1]],
  ['NETWORK_FIRST', failure, ['loader', 'kept', 1]],
] as const)('%s with a kept result, answered %j', async (strategy, answer, shown) => {
  await shownBy(strategy, kept);
  expect(await shownBy(strategy, answer)).toEqual(shown);
});

test('without a kept result a failure is shown', async () => {
  expect(await shownBy('SWR', failure)).toEqual(['loader', 'Down', 1]);
});

test('calls keep their own results, also when they differ only inside a record', async () => {
  await shownBy('SWR', kept, {status: 'ACTIVE'});
  expect(await shownBy('SWR', fresh, {status: 'BLOCKED'})).toEqual(['loader', 'fresh', 1]);
});

test('a result is kept for a day', async () => {
  await shownBy('CACHE_FIRST', kept);
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 25 * 3_600_000);
  expect(await shownBy('CACHE_FIRST', fresh)).toEqual(['loader', 'fresh', 1]);
  now.mockRestore();
});

test('the next start finds what was kept, and nothing for a text it cannot read', async () => {
  await shownBy('SWR', kept);
  await asyncStore.setItem('rc:list_BLOCKED', 'half an ent');
  jest.resetModules();
  jest.doMock('@/platform/asyncStore', () => ({asyncStore}));
  const nextStart = jest.requireActual<typeof requestCache>('./requestCache');
  await new Promise(setImmediate);
  const read = (status: string) =>
    nextStart.cacheEntry({id: 'list', strategy: 'SWR'}, [status]).read();
  expect([read('ACTIVE'), read('BLOCKED')]).toEqual(['kept', undefined]);
});

test('logout leaves nothing for the next seller, late answers included', async () => {
  await shownBy('SWR', kept);
  expect(await asyncStore.getAllKeys()).toEqual(['rc:list_ACTIVE']);
  const late = requestCache.cacheEntry({id: 'list', strategy: 'SWR'}, ['BLOCKED']);
  resetAllUserStores();
  late.write('of the last seller');
  await new Promise(setImmediate);
  expect(await asyncStore.getAllKeys()).toEqual([]);
  expect(await shownBy('SWR', fresh)).toEqual(['loader', 'fresh', 1]);
});
