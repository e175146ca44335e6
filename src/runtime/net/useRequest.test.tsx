import {act, renderHook} from '@testing-library/react-native';
import {type RequestResult} from './MakeRequest';
import {useRequest} from './useRequest';

interface Order {
  id: string;
}

/** A request whose calls are answered by hand, in any order. */
function answeredByHand() {
  const answers: ((result: RequestResult<Order>) => void)[] = [];
  const request = (_id: string) =>
    new Promise<RequestResult<Order>>(resolve => void answers.push(resolve));
  return {answers, request};
}

test('only the newest of two calls counts, though both began in one moment', async () => {
  const {answers, request} = answeredByHand();
  const {result} = renderHook(() => useRequest(request));
  const [, {fetch}] = result.current;
  let outcomes: Promise<unknown[]>;
  await act(async () => {
    outcomes = Promise.all([fetch('old'), fetch('new')]);
    answers[1]({data: {id: 'new'}});
  });
  await act(async () => {
    answers[0]({data: {id: 'old'}});
    expect(await outcomes).toEqual([{error: 'CANCELLED'}, {data: {id: 'new'}}]);
  });
  expect(result.current[0]).toEqual({loading: false, data: {id: 'new'}, error: null});
});

test('a call whose screen has gone ends as cancelled', async () => {
  const {answers, request} = answeredByHand();
  const {result, unmount} = renderHook(() => useRequest(request));
  let outcome: Promise<unknown>;
  act(() => void (outcome = result.current[1].fetch('1')));
  unmount();
  answers[0]({data: {id: '1'}});
  expect(await outcome!).toEqual({error: 'CANCELLED'});
});

test('what is shown stays while it is asked for again and when that fails', async () => {
  const {answers, request} = answeredByHand();
  const {result} = renderHook(() => useRequest(request, {}, {loading: true, data: {id: 'first'}}));
  const [, {update, setState}] = result.current;
  act(() => setState({error: {message: 'before'}}));
  act(() => void update('1'));
  expect(result.current[0]).toEqual({loading: true, data: {id: 'first'}, error: null});
  await act(async () => answers[0]({error: {message: 'Down'}}));
  expect(result.current[0]).toEqual({
    loading: false,
    data: {id: 'first'},
    error: {message: 'Down'},
  });
});

test('a reply that the parser cannot read is a failure, not an endless loader', async () => {
  const request = async (): Promise<RequestResult<{orders: Order[]}>> => ({data: {} as never});
  const {result} = renderHook(() => useRequest(request, {parser: body => body.orders[0].id}));
  await act(async () => void (await result.current[1].fetch()));
  expect(result.current[0]).toMatchObject({loading: false, error: {cause: expect.any(TypeError)}});
});

// Never run: the compiler checks it.
export function UseRequestTypes() {
  const {request} = answeredByHand();
  const [order, {submit}] = useRequest(request);
  const [ids] = useRequest(request, {parser: ({id}) => [id]}, {data: []});
  const send = async () => {
    // @ts-expect-error an argument is missing
    await submit();
    const result = await submit('1');
    // @ts-expect-error a cancelled call has no message to show
    void result.error?.message;
    if (result.error) return '';
    return result.data.id;
  };
  // @ts-expect-error nothing is there before the first answer
  void order.data.id;
  return [send, order.data?.id, ids.data?.length];
}
