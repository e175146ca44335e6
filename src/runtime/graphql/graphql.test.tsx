import {gql, type TypedDocumentNode} from '@apollo/client';
import {act, renderHook} from '@testing-library/react-native';
import axios, {AxiosError, type AxiosResponse} from 'axios';
import {resetAllUserStores} from '@/runtime/storage';
import {GraphQLClientProvider, useGQLQuery} from '.';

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

interface Sent {
  operationName: string;
  variables: {id: string};
  headers: Record<string, string>;
}
type Answer = string | {status: number; body: unknown} | 'no network';

/** A server that answers with an order of the given status, or as told. */
function serve(answer: Answer) {
  const sent: Sent[] = [];
  axios.defaults.adapter = async config => {
    const {operationName, variables} = JSON.parse(config.data as string) as Sent;
    sent.push({operationName, variables, headers: config.headers as never});
    await new Promise(setImmediate);
    if (answer === 'no network') throw new AxiosError('Network Error');
    const order = {__typename: 'Order', id: variables.id, status: answer};
    const {status, body} =
      typeof answer === 'string' ? {status: 200, body: {data: {order}}} : answer;
    const response = {status, data: body, statusText: '', headers: {}, config} as AxiosResponse;
    if (status < 300) return response;
    throw new AxiosError(`status ${status}`, 'ERR', config, undefined, response);
  };
  return sent;
}

const settle = () => act(() => new Promise(resolve => setTimeout(resolve, 20)));

const renderQuery = (options: {lazy?: boolean; onError?: () => void} = {}) =>
  renderHook(() => useGQLQuery(GET_ORDER, {variables: {id: '1'}, ...options}), {
    wrapper: GraphQLClientProvider,
  }).result;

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
