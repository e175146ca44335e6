import {act, renderHook} from '@testing-library/react-native';
import {type RequestResult} from './MakeRequest';
import {useAction} from './useAction';

test('a second tap sends nothing; the next call has a result of its own', async () => {
  const answers: ((result: RequestResult<string>) => void)[] = [];
  const cancel = jest.fn(
    (_id: string) => new Promise<RequestResult<string>>(resolve => void answers.push(resolve)),
  );
  const {result} = renderHook(() => useAction(cancel));
  const {run} = result.current;

  let taps: Promise<unknown>[] = [];
  await act(async () => void (taps = [run('A'), run('A')]));
  expect(result.current.busy).toBe(true);
  await act(async () => answers[0]({data: 'cancelled'}));
  expect(await Promise.all(taps)).toEqual([{data: 'cancelled'}, undefined]);
  expect(cancel.mock.calls).toEqual([['A']]);
  expect(result.current.busy).toBe(false);

  await act(async () => void (taps = [run('A')]));
  await act(async () => answers[1]({error: {message: 'Already cancelled'}}));
  expect(await taps[0]).toEqual({error: {message: 'Already cancelled'}});
});

test('a tap that ends in an exception does not keep the next from working', async () => {
  const cancel = jest.fn().mockRejectedValueOnce(new Error('unreadable')).mockResolvedValue('done');
  const {result} = renderHook(() => useAction(cancel));
  await act(() => expect(result.current.run()).rejects.toThrow('unreadable'));
  expect(result.current.busy).toBe(false);
  await act(() => expect(result.current.run()).resolves.toBe('done'));
});
