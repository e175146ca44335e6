import {type TypedDocumentNode} from '@apollo/client';
import {act, renderHook} from '@testing-library/react-native';
import axios, {type AxiosAdapter, AxiosError, type AxiosResponse} from 'axios';
import {parse} from 'graphql';
import {moment} from '@test/moment';
import type * as FakeNetwork from '@/platform/__mocks__/network';
import {resetAllUserStores} from '@/runtime/storage';
import {addTypePolicies, gql, graphQLClient, mutate, useGQLQuery} from '.';

const {bringNetworkBack} = jest.requireMock<typeof FakeNetwork>('@/platform/network');

interface Order {
  order: {id: string; status: string};
}

const GET_ORDER: TypedDocumentNode<Order, {id: string; lang?: string}> = gql`
  query GetOrder($id: ID!, $lang: String) {
    order(id: $id, lang: $lang) {
      id
      status
    }
  }
`;

const CANCEL_ORDER: TypedDocumentNode<Order, {id: string}> = gql`
  mutation CancelOrder($id: ID!) {
    order: cancelOrder(id: $id) {
      id
      status
    }
  }
`;

interface Sent {
  operationName: string;
  query: string;
  variables: {id: string};
  headers: Record<string, string>;
}
type Answer = string | {status: number; body: unknown} | 'no network';

const pause = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);

let underWay = 0;

/** A server that answers with an order of the given status, or as told. */
function serve(answer: Answer) {
  const sent: Sent[] = [];
  axios.defaults.adapter = async config => {
    const call = JSON.parse(config.data as string) as Sent;
    sent.push({...call, headers: config.headers as never});
    underWay++;
    await pause(5);
    underWay--;
    if (answer === 'no network') throw new AxiosError('Network Error');
    const order = {__typename: 'Order', id: call.variables.id, status: answer};
    const {status, body} =
      typeof answer === 'string' ? {status: 200, body: {data: {order}}} : answer;
    const response = {status, data: body, statusText: '', headers: {}, config} as AxiosResponse;
    if (status < 300) return response;
    throw new AxiosError(`status ${status}`, 'ERR', config, undefined, response);
  };
  return sent;
}

/** Waits for the answers under way, and for what comes of them. */
const settle = () =>
  act(async () => {
    do await pause(30);
    while (underWay > 0);
    await pause(30);
  });

const renderQuery = (options: {lazy?: boolean; onError?: () => void} = {}) =>
  renderHook(() => useGQLQuery(GET_ORDER, {variables: {id: '1'}, ...options}), {}).result;

beforeEach(() => resetAllUserStores());

test('a query runs once when its screen shows, then at each fetch, its answer staying meanwhile', async () => {
  const sent = serve('NEW');
  const result = renderQuery();
  expect(result.current[0]).toMatchObject({loading: true, data: null});
  await settle();
  expect(sent).toMatchObject([
    {
      operationName: 'GetOrder',
      variables: {id: '1'},
      headers: {operation: 'query', 'x-internal-env-type': 'APP'},
    },
  ]);
  serve({status: 500, body: {message: 'Down'}});
  let outcome: unknown;
  act(() => void result.current[1].fetch().then(settled => (outcome = settled)));
  expect(result.current[0]).toMatchObject({refetching: true, data: {order: {status: 'NEW'}}});
  await settle();
  expect(outcome).toMatchObject({error: {message: 'Down'}});
  expect(result.current[0]).toMatchObject({
    loading: false,
    data: {order: {status: 'NEW'}},
    error: {message: 'Down'},
  });
});

test('an answer that failed is made up for once there is a network', async () => {
  serve({status: 500, body: {}});
  const result = renderQuery();
  await settle();
  serve('NEW');
  act(bringNetworkBack);
  await settle();
  expect(result.current[0]).toMatchObject({data: {order: {status: 'NEW'}}, error: null});
});

test('what is shown stays while a part of it is asked for again, also after a policy came', async () => {
  serve('NEW');
  const result = renderQuery();
  await settle();
  addTypePolicies({});
  axios.defaults.adapter = () => new Promise(() => {});
  graphQLClient.cache.evict({id: 'Order:1', fieldName: 'status'});
  await act(() => pause(30));
  expect(result.current[0]).toMatchObject({loading: false, data: {order: {status: 'NEW'}}});
});

test('of two fetches the newer one counts', async () => {
  serve('NEW');
  const result = renderQuery({lazy: true});
  expect(result.current[0].loading).toBe(false);
  let outcomes: unknown;
  act(() => {
    const both = [result.current[1].fetch(), result.current[1].fetch({id: '2'})];
    void Promise.all(both).then(settled => (outcomes = settled));
  });
  await settle();
  expect(outcomes).toMatchObject([{error: 'CANCELLED'}, {data: {order: {id: '2'}}}]);
  expect(result.current[0].data).toMatchObject({order: {id: '2'}});
});

test.each([
  ['no network', /^No answer came/],
  [{status: 500, body: {message: 'Down'}}, 'Down'],
  [{status: 500, body: {errors: [{message: 'Already shipped'}]}}, 'Already shipped'],
  [{status: 200, body: 'Please log in to this Wi-Fi'}, /^No answer came/],
] as const)(
  "a mutation answered %j fails with the server's words and is sent once",
  async (answer, message) => {
    const sent = serve(answer);
    const {error} = await mutate(CANCEL_ORDER, {id: '1'}, {changes: 'orders'});
    expect(error?.message).toMatch(message);
    expect(sent).toMatchObject([{operationName: 'CancelOrder', headers: {operation: 'mutation'}}]);
  },
);

test.each([500, 200])(
  'a mutation that the server broke down over (%s) may have been made: its record is asked',
  async status => {
    serve({status, body: status === 500 ? {errors: [{message: 'Internal error'}]} : {}});
    const order = {id: '1', status: 'CANCELLED'};
    const isDone = async () => ({order});
    expect(await mutate(CANCEL_ORDER, {id: '1'}, {changes: 'orders', isDone})).toEqual({
      data: {order},
    });
  },
);

test("a mutation's answer reaches the screens that show the record", async () => {
  serve('NEW');
  const result = renderQuery();
  await settle();
  // Nor does another order's, which arrived late, stand in for it.
  serve('no network');
  const isDone = jest.fn().mockResolvedValue(true).mockResolvedValueOnce(false);
  await mutate(CANCEL_ORDER, {id: '2'}, {changes: 'orders', isDone});
  serve('CANCELLED');
  await act(() => mutate(CANCEL_ORDER, {id: '1'}, {changes: 'orders'}));
  expect(result.current[0].data?.order.status).toBe('CANCELLED');
});

test('the server, which names its types otherwise, is sent no fragment', async () => {
  const sent = serve('NEW');
  const query = gql`
    query GetOrderParts($id: ID!) {
      order(id: $id) {
        ...Parts
      }
    }
    fragment Parts on AnyName {
      id
      ...State
    }
    fragment State on AnyName {
      status
    }
  `;
  const {data} = await graphQLClient.query({query, variables: {id: '9'}});
  expect(data).toMatchObject({order: {id: '9', status: 'NEW'}});
  expect(sent[0].query).not.toMatch(/fragment|AnyName/);
});

test('rows whose ids count only within their list are not taken for each other', () => {
  const row = (title: string) => [{__typename: 'Row', rowId: '1', title}];
  const query = (list: string) => parse(`{ ${list} { rowId: id title } }`);
  graphQLClient.writeQuery({query: query('menu'), data: {menu: row('Payments')}});
  graphQLClient.writeQuery({query: query('banners'), data: {banners: row('Diwali sale')}});
  expect(graphQLClient.readQuery({query: query('menu')})).toEqual({menu: row('Payments')});
});

test("a further page joins the list by the feature's rule, and a refresh begins it anew", async () => {
  addTypePolicies({
    Query: {
      fields: {getClaims: {keyArgs: false, merge: (held = [], page) => [...held, ...page]}},
    },
  });
  const query: TypedDocumentNode<{getClaims: string[]}, {page: number}> = gql`
    query GetClaims($page: Int) {
      getClaims(page: $page)
    }
  `;
  const serveClaims = (...getClaims: string[]) => serve({status: 200, body: {data: {getClaims}}});
  serveClaims('a', 'b');
  const {result} = renderHook(() => useGQLQuery(query, {variables: {page: 1}}), {});
  await settle();
  serveClaims('c');
  act(() => void result.current[1].fetchMore({variables: {page: 2}}));
  expect(result.current[0]).toMatchObject({fetchingMore: true, data: {getClaims: ['a', 'b']}});
  await settle();
  expect(result.current[0].data).toEqual({getClaims: ['a', 'b', 'c']});
  serveClaims('new', 'a');
  await act(() => result.current[1].fetch());
  expect(result.current[0].data).toEqual({getClaims: ['new', 'a']});
});

test('an answer is found although its policy came while it was asked for', () => {
  const query = parse('{ getOffers(theme: "Diwali") { title } }');
  const data = {getOffers: {__typename: 'Offers', title: 'Lamps'}};
  expect(graphQLClient.readQuery({query})).toBeNull();
  addTypePolicies({Query: {fields: {getOffers: {keyArgs: ['theme']}}}});
  graphQLClient.writeQuery({query, data});
  expect(graphQLClient.readQuery({query})).toEqual(data);
});

test('logout drops what is kept and under way, asks for nothing anew and says nothing', async () => {
  const sent = serve('OF THE LAST SELLER');
  const onError = jest.fn();
  const result = renderQuery({onError});
  await settle();
  const answer = axios.defaults.adapter as AxiosAdapter;
  const end = moment();
  axios.defaults.adapter = config => end.comes.then(() => answer(config));
  let outcome: unknown;
  act(() => void result.current[1].fetch().then(settled => (outcome = settled)));
  await act(async () => {}); // on its way
  resetAllUserStores();
  end.come();
  await settle();
  expect([sent.length, outcome]).toEqual([2, {error: 'CANCELLED'}]);
  expect(onError).not.toHaveBeenCalled();
  serve('NEW');
  const next = renderQuery();
  await settle();
  expect(next.current[0].data?.order.status).toBe('NEW');
});

// Never run: the compiler checks it.
export function GraphQLTypes() {
  const [order] = useGQLQuery(GET_ORDER, {variables: {id: '1'}});
  const [, {fetch}] = useGQLQuery(GET_ORDER, {lazy: true});
  // @ts-expect-error the query needs an id
  useGQLQuery(GET_ORDER);
  // @ts-expect-error the first fetch needs it as well
  void fetch();
  // @ts-expect-error and so does the mutation
  void mutate(CANCEL_ORDER, {}, {changes: 'orders'});
  // @ts-expect-error an order has no such field
  void order.data?.order.state;
}
