import {type TypedDocumentNode} from '@apollo/client';
import {act, fireEvent, render, renderHook, screen} from '@testing-library/react-native';
import axios, {AxiosError, type AxiosResponse} from 'axios';
import {Text} from 'react-native';
import {gql} from '@/runtime/graphql';
import {removeRow} from '@/runtime/net';
import {whileChanging} from '@/runtime/renewal';
import {resetAllUserStores} from '@/runtime/storage';
import {GQLPaginatedList, pagedList, useGQLPaginatedQuery} from '.';

interface Reply {
  offers: {list: {name: string}[]} | null;
}

const GET_OFFERS: TypedDocumentNode<Reply, {tag: string; page?: number; size?: number}> = gql`
  query GetOffers($tag: String, $page: Int, $size: Int) {
    offers: getOffers(tag: $tag, pageNo: $page, size: $size) {
      list {
        name
      }
    }
  }
`;

const offers = pagedList(GET_OFFERS, {
  field: 'offers',
  rows: 'list',
  getItemId: ({name}) => name,
  pageSize: 3,
  isGone: ({name}) => name === name.toUpperCase(),
  getPageVariables: (page, size) => ({page, size}),
});

/** Lists of letters by their tags. */
function serve(lists: Record<string, string>) {
  const server = {lists, asked: [] as string[], isDown: false, beforeAnswer: () => {}};
  axios.defaults.adapter = async config => {
    const {tag, page, size} = JSON.parse(config.data as string).variables;
    server.asked.push(`${tag}${page}`);
    const names = [...server.lists[tag]].slice((page - 1) * size, page * size);
    await jest.advanceTimersByTimeAsync(5);
    server.beforeAnswer();
    const down = {status: 500, data: ''} as AxiosResponse;
    if (server.isDown) throw new AxiosError('Down', undefined, config, undefined, down);
    const list = names.map(name => ({__typename: 'Offer', name}));
    const data = {data: {offers: {__typename: 'Offers', list}}};
    return {status: 200, data, statusText: '', headers: {}, config} as AxiosResponse;
  };
  return server;
}

const settle = () => act(() => jest.advanceTimersByTimeAsync(100));

async function open(lists: Record<string, string>, tag = 'all') {
  const server = serve(lists);
  const {result} = renderHook(() => useGQLPaginatedQuery(offers));
  const refresh = (tag: string) => act(() => result.current.actions.refresh({tag}));
  await refresh(tag);
  return {
    server,
    refresh,
    next: () => act(() => result.current.actions.next({tag})),
    shown: () =>
      result.current.helpers
        .getList()
        .map(({name}) => name)
        .join(''),
    hasMore: () => result.current.helpers.hasMore(),
    /** The seller deals with some rows: they leave the list here and on the server. */
    handle(names: string) {
      server.lists[tag] = [...server.lists[tag]].filter(name => !names.includes(name)).join('');
      [...names].forEach(name => removeRow(offers.concatenator, name));
    },
  };
}

beforeEach(() => resetAllUserStores());

test('a page that failed is asked for again, and none is skipped', async () => {
  const {server, next, shown, hasMore} = await open({all: 'abcdefgh'});
  server.isDown = true;
  await next();
  server.isDown = false;
  expect(shown()).toBe('abc');
  await next();
  await next();
  expect([shown(), hasMore()]).toEqual(['abcdefgh', false]);
  expect(server.asked).toEqual(['all1', 'all2', 'all2', 'all3']);
});

test.each([
  ['from the first page', 'b'],
  ['more than a page holds', 'abde'],
])('rows that leave take no others with them: %s', async (_case, handled) => {
  const {next, shown, hasMore, handle} = await open({all: 'abcdefghij'});
  await next();
  await act(async () => handle(handled));
  while (hasMore()) await next();
  expect(shown()).toBe([...'abcdefghij'].filter(name => !handled.includes(name)).join(''));
});

test('a row may leave while the next page is on its way', async () => {
  const {server, next, shown, hasMore, handle} = await open({all: 'abcdefgh'});
  server.beforeAnswer = () => {
    server.beforeAnswer = () => {};
    handle('a');
  };
  await next();
  while (hasMore()) await next();
  expect(shown()).toBe('bcdefgh');
});

test('a row may have left the server, but not yet the list, when the next page comes', async () => {
  const {server, next, shown, hasMore, handle} = await open({all: 'abcdefgh'});
  server.lists.all = 'bcdefgh';
  await next();
  await act(() => whileChanging(['offers'], async () => handle('a')));
  await settle();
  while (hasMore()) await next();
  expect(shown()).toBe('bcdefgh');
});

test('a list that is used up is asked for again, and so is one whose records have changed', async () => {
  const {server, shown, handle} = await open({all: 'abcdef'});
  await act(() => whileChanging(['offers'], async () => handle('abc')));
  await settle();
  expect(shown()).toBe('def');
  server.lists.all = 'xyz';
  await act(() => whileChanging(['offers'], async () => {}));
  await settle();
  expect(shown()).toBe('xyz');
});

test('where all of a page has left, though the server still tells of it, the next one shows', async () => {
  const {server, refresh, shown} = await open({all: 'abcdef'});
  server.lists.all = 'ABCdef';
  await act(() => whileChanging(['offers'], async () => {}));
  await settle();
  expect(shown()).toBe('def');
  await refresh('all');
  await settle();
  expect(shown()).toBe('def');
});

test.each([
  ['a page', 'ab', 'ABcdef', 'cdef'],
  ['two pages', 'abcd', 'ABCDefghi', 'efghi'],
])(
  'below the last rows of %s that the server still tells of whole, the next one shows',
  async (pages, handled, told, left) => {
    const {server, next, shown} = await open({all: told.toLowerCase()});
    if (pages === 'two pages') await next();
    await act(async () => [...handled].forEach(name => removeRow(offers.concatenator, name)));
    server.lists.all = told;
    await next();
    await settle();
    expect(shown()).toBe(left);
  },
);

test.each(['before', 'after'])(
  'a change is shown that came just %s the next page was asked for',
  async moment => {
    const {server, next, shown} = await open({all: 'abcdef'});
    const change = async () => {
      server.lists.all = 'xbcdef';
      await whileChanging(['offers'], async () => {});
      await jest.advanceTimersByTimeAsync(1);
    };
    if (moment === 'before') await act(change);
    else void change();
    await next();
    await settle();
    expect(shown()).toBe('xbcdef');
  },
);

test('a longer list is renewed page by page; a row that leaves meanwhile does not come back', async () => {
  const {server, next, shown} = await open({all: 'abcdef'});
  await next();
  server.asked.length = 0;
  server.beforeAnswer = () => {
    server.beforeAnswer = () => {};
    removeRow(offers.concatenator, 'a');
  };
  await act(() => whileChanging(['offers'], async () => {}));
  await settle();
  expect([shown(), server.asked]).toEqual(['bcdef', ['all1', 'all2']]);
});

test('a page shows what has changed as soon as it has come, also where the next one fails', async () => {
  const {server, next, shown} = await open({all: 'abcdef'});
  await next();
  server.lists.all = 'xbcdfg';
  server.beforeAnswer = () => {
    server.isDown = server.asked.at(-1) === 'all2';
  };
  await act(() => whileChanging(['offers'], async () => {}));
  await settle();
  expect(shown()).toBe('xbcdef');
});

test('each filter has its list; what is held of it shows while it is asked for anew', async () => {
  const {server, refresh, shown} = await open({sale: 'abc', new: 'xy'}, 'sale');
  await refresh('new');
  expect(shown()).toBe('xy');
  server.isDown = true;
  await refresh('sale');
  expect(shown()).toBe('abc');
});

test('a further page that fails leaves a line with "RETRY" below the rows', async () => {
  function Offers() {
    const list = useGQLPaginatedQuery(offers);
    const renderItem = ({item}: {item: {name: string}}) => <Text>{item.name}</Text>;
    return <GQLPaginatedList {...list} params={{tag: 'all'}} renderItem={renderItem} />;
  }
  const server = serve({all: 'abcde'});
  render(<Offers />);
  await settle();
  server.isDown = true;
  await act(() => fireEvent(screen.getByText('a'), 'onEndReached'));
  await settle();
  server.isDown = false;
  screen.getByText('c');
  fireEvent.press(screen.getByText('RETRY'));
  await settle();
  screen.getByText('e');
});
