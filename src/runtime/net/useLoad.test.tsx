import {act, renderHook} from '@testing-library/react-native';
import {type RequestResult} from './MakeRequest';
import {useLoad} from './useLoad';

/** Orders whose answers come when the test says so. */
function openOrder(first: string) {
  const answers: Record<string, (result: RequestResult<string>) => Promise<void>> = {};
  const fetchOrder = jest.fn(
    ({id}: {id: string}) =>
      new Promise<RequestResult<string>>(resolve => {
        answers[id] = result => act(async () => resolve(result));
      }),
  );
  const {result, rerender} = renderHook(({id}: {id: string}) => useLoad(fetchOrder, {id}), {
    initialProps: {id: first},
  });
  return {
    fetchOrder,
    answers,
    open: (id: string) => rerender({id}),
    reload: () => act(async () => void result.current.reload()),
    shown: () => {
      const {loading, data, error} = result.current;
      return loading ? 'loading' : (error?.message ?? data);
    },
    held: () => result.current.data,
  };
}

test('another order never shows the one before, however late that comes', async () => {
  const {fetchOrder, answers, open, shown} = openOrder('A');
  expect(shown()).toBe('loading');
  await answers.A({data: 'shirt'});
  open('A');
  expect([shown(), fetchOrder.mock.calls.length]).toEqual(['shirt', 1]);

  open('B');
  expect(shown()).toBe('loading');
  open('C');
  await answers.C({data: 'lamp'});
  await answers.B({data: 'tiffin'});
  expect(shown()).toBe('lamp');
});

test('a reload keeps what the seller sees, and tries again after a failure', async () => {
  const {answers, reload, shown, held} = openOrder('A');
  await answers.A({error: {message: 'Down'}});
  expect(shown()).toBe('Down');
  await reload();
  expect(shown()).toBe('loading');
  await answers.A({data: 'shirt'});
  await reload();
  expect(shown()).toBe('shirt');
  await answers.A({error: {message: 'Down'}});
  expect([shown(), held()]).toEqual(['Down', 'shirt']);
});

test('what the seller has changed stays, though an earlier answer comes and a later one fails', async () => {
  const answers: ((result: RequestResult<string>) => void)[] = [];
  const fetchOrder = () => new Promise<RequestResult<string>>(resolve => answers.push(resolve));
  const {result} = renderHook(() => useLoad(fetchOrder));
  await act(async () => answers[0]({data: 'packed'}));
  act(() => void result.current.reload());
  await act(async () => {
    result.current.setData('dispatched');
    void result.current.reload();
    answers[1]({data: 'packed'});
  });
  expect(result.current.data).toBe('dispatched');
  await act(async () => answers[2]({error: {message: 'Down'}}));
  expect(result.current).toMatchObject({data: 'dispatched', error: {message: 'Down'}});
});
