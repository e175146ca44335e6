import {act, renderHook, waitFor} from '@testing-library/react-native';
import {asyncStore} from '@/platform/asyncStore';
import {setSellerLoginData} from '@/runtime/stores';
import {resetAllUserStores} from '@/runtime/storage';
import {useSearchWithHistory} from '.';

let searches = 0;

/** Search screens with a history of their own, and what the phone has stored for it. */
async function prepareSearch(stored?: unknown) {
  const storageKey = `search ${++searches}`;
  if (stored !== undefined) await asyncStore.setItem(storageKey, JSON.stringify(stored));
  const open = () => renderHook(() => useSearchWithHistory('', storageKey)).result;
  const kept = async () => JSON.parse((await asyncStore.getItem(storageKey)) ?? 'null');
  return {open, kept};
}

async function openSearch(stored?: unknown) {
  const search = await prepareSearch(stored);
  const screen = search.open();
  await act(async () => {}); // until the history is read
  return {...search, screen};
}

type Screen = Awaited<ReturnType<typeof openSearch>>['screen'];
const values = (screen: Screen) => screen.current[0].history.history.map(({value}) => value);
const submit = (screen: Screen, value: string, label?: string) =>
  act(async () => screen.current[1].submit(value, label));

const entry = (value: string) => ({ctime: 1, value});

test('what was submitted is remembered, newest first, once each, eight at most', async () => {
  const {screen, kept} = await openSearch();
  for (const value of ['a', 'b', 'c', 'd', 'e', 'f', 'g', 'h', 'A', 'c', '  ']) {
    await submit(screen, value);
  }
  expect(screen.current[0].finalVal).toBe('');
  expect(values(screen)).toEqual(['c', 'A', 'h', 'g', 'f', 'e', 'd', 'b']);
  expect(await kept()).toHaveLength(8);
});

test('the blank that a keyboard adds to an id is no part of it', async () => {
  const {screen} = await openSearch();
  await submit(screen, 'OD1');
  await submit(screen, 'OD1 ');
  expect([screen.current[0].finalVal, ...values(screen)]).toEqual(['OD1', 'OD1']);
});

test('a search chosen again keeps its label and moves to the top', async () => {
  const {screen, kept} = await openSearch();
  await submit(screen, 'BR1', 'BR1 (Nandi)');
  await submit(screen, 'BR2');
  await act(async () => screen.current[1].history.onSelect('BR1'));
  expect(screen.current[0].finalVal).toBe('BR1');
  expect(await kept()).toMatchObject([{value: 'BR1', label: 'BR1 (Nandi)'}, {value: 'BR2'}]);
});

test('results stay while the seller edits, and go with the last character', async () => {
  const {screen} = await openSearch();
  await submit(screen, 'OD1');
  act(() => screen.current[1].change('OD'));
  expect(screen.current[0]).toMatchObject({value: 'OD', finalVal: 'OD1'});
  act(() => screen.current[1].change(' '));
  expect(screen.current[0]).toMatchObject({value: ' ', finalVal: ''});
});

test('a search made before the history is read joins it', async () => {
  const stored = ['a', 'b', 'c', 'd', 'e', 'f', 'g', 'h'].map(entry);
  const {open, kept} = await prepareSearch(stored);
  const screen = open();
  act(() => screen.current[1].submit('new'));
  expect(values(screen)).toEqual(['new']);
  await waitFor(() => expect(values(screen)).toEqual(['new', 'a', 'b', 'c', 'd', 'e', 'f', 'g']));
  expect(await kept()).toHaveLength(8);
});

test('two open screens share one history', async () => {
  const {screen, open, kept} = await openSearch([entry('stored')]);
  const other = open();
  await submit(screen, 'here');
  await submit(other, 'there');
  expect(values(screen)).toEqual(['there', 'here', 'stored']);
  expect(await kept()).toHaveLength(3);
});

test('the next seller on the phone sees none of it', async () => {
  setSellerLoginData({seller_id: 'S1'});
  const {screen, open} = await openSearch();
  await submit(screen, 'OD1 of S1');
  act(() => {
    resetAllUserStores();
    setSellerLoginData({seller_id: 'S2'});
  });
  const next = open();
  expect(values(next)).toEqual([]);
  await submit(next, 'OD2');
  expect(values(next)).toEqual(['OD2']);
  act(resetAllUserStores);
});

test('a stored value that is no list counts as empty', async () => {
  const {screen} = await openSearch({a: 1});
  await submit(screen, 'new');
  expect(values(screen)).toEqual(['new']);
});
