import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {createRef, useEffect} from 'react';
import {FlatList, Text} from 'react-native';
import {Pagination, type PaginationProps} from './Pagination';

type Props = PaginationProps<string, object>;

const idle = {data: {}, error: null};
const actions = {refresh: jest.fn(async () => {}), next: jest.fn(), renew: jest.fn()};
const helpers = (items: string[], hasMore: boolean | -1) => ({
  getList: () => items,
  hasMore: () => hasMore,
});

const list = (props: Partial<Props>) => (
  <Pagination
    request={idle}
    actions={actions}
    helpers={helpers(['shirt'], false)}
    params={{}}
    renderItem={({item}) => <Text>{item}</Text>}
    LoaderComponent={() => <Text>loading</Text>}
    {...props}
  />
);

beforeEach(() => jest.clearAllMocks());

test('a list loads at first only when asked to, and whenever its query changes by content', () => {
  const {rerender} = render(list({params: {}}));
  expect(actions.refresh).not.toHaveBeenCalled();
  rerender(list({params: {}}));
  expect(actions.refresh).not.toHaveBeenCalled();
  rerender(list({params: {start_date: undefined}}));
  rerender(list({params: {start_date: undefined}}));
  expect(actions.refresh.mock.calls).toEqual([[{start_date: undefined}]]);

  render(list({params: {}, refreshOnMount: true}));
  expect(actions.refresh).toHaveBeenLastCalledWith({});
  expect(actions.refresh).toHaveBeenCalledTimes(2);
});

test('what is asked for begins at its top, also where it is known already; asked again it keeps its place', async () => {
  const scroll = jest.spyOn(FlatList.prototype, 'scrollToOffset').mockImplementation();
  const ref = createRef<FlatList<string>>();
  const {rerender} = render(list({ref, params: {sort: 'new'}}));
  rerender(list({ref, params: {sort: 'new'}, helpers: helpers(['shirt', 'hat'], false)}));
  await act(async () => screen.UNSAFE_getByType(FlatList).props.onRefresh());
  expect(scroll).not.toHaveBeenCalled();
  rerender(list({ref, params: {sort: 'old'}}));
  expect(scroll.mock.calls).toEqual([[{offset: 0, animated: false}]]);
  expect(ref.current).toBeInstanceOf(FlatList);
});

test.each([
  ['the first page on its way', {request: {...idle, data: null}}, 'loading'],
  ['more to come', {helpers: helpers(['shirt'], true)}, 'loading'],
  ['all shown', {helpers: helpers(['shirt'], false)}, "That's it for now."],
  ['nothing found', {helpers: helpers([], false)}, 'No items found.'],
])('%s', (_state, props, text) => {
  render(list(props));
  expect(screen.getByText(text)).toBeOnTheScreen();
});

test('the end of the list loads the next page, unless the screen does that itself', () => {
  const params = {status: 'OPEN'};
  const more = helpers(['shirt'], true);
  const {rerender} = render(list({params, helpers: more}));
  const reachEnd = () => act(() => screen.UNSAFE_getByType(FlatList).props.onEndReached());
  reachEnd();
  expect(actions.next.mock.calls).toEqual([[params]]);
  rerender(list({params, helpers: more, autoFetch: false}));
  reachEnd();
  expect(actions.next).toHaveBeenCalledTimes(1);
});

const offline = {message: 'No connection.', isLost: true};

test('without a network the list says so, and "Retry" starts again', () => {
  render(list({request: {...idle, data: null, error: offline}}));
  screen.getByText('No connection.');
  fireEvent.press(screen.getByText('Retry'));
  expect(actions.refresh).toHaveBeenCalledTimes(1);
});

test('rows that could not be refreshed stay, and say so', () => {
  render(list({request: {...idle, error: offline}}));
  screen.getByText('shirt');
  screen.getByText('Could not refresh.');
  fireEvent.press(screen.getByText('RETRY'));
  expect(actions.renew).toHaveBeenCalledTimes(1);
});

test('a further page that fails leaves the rows, and is asked for again only by the seller', () => {
  render(list({request: {...idle, nextError: 'offline'}, helpers: helpers(['shirt'], true)}));
  act(() => screen.UNSAFE_getByType(FlatList).props.onEndReached());
  expect(actions.next).not.toHaveBeenCalled();
  expect(screen.getByText('shirt')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('RETRY'));
  expect(actions.next).toHaveBeenCalledTimes(1);
});

test('a pull keeps the rows on screen while it refreshes', async () => {
  let arrive = () => {};
  actions.refresh.mockReturnValueOnce(new Promise(resolve => (arrive = resolve)));
  const {rerender} = render(list({}));
  const pulled = () => screen.UNSAFE_getByType(FlatList).props;
  act(() => void pulled().onRefresh());
  rerender(list({}));
  expect(screen.getByText('shirt')).toBeOnTheScreen();
  expect(pulled().refreshing).toBe(true);
  await act(async () => arrive());
  expect(pulled().refreshing).toBe(false);
});

test('what stands above the rows stays as it is while they load', () => {
  const begin = jest.fn();
  const Chips = () => {
    useEffect(begin, []);
    return <Text>Chips</Text>;
  };
  const above = {pinned: <Chips />, ListHeaderComponent: <Text>Head</Text>};
  const {rerender} = render(list({...above, keepsHead: true}));
  for (const text of ['Head', 'Chips', 'shirt']) expect(screen.getByText(text)).toBeOnTheScreen();
  rerender(list({...above, keepsHead: true, request: {...idle, data: null}}));
  for (const text of ['Head', 'Chips']) expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.queryByText('shirt')).not.toBeOnTheScreen();
  expect(begin).toHaveBeenCalledTimes(1);
});
