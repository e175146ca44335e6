import {type APIClient, type Reply, RequestFailure} from './request';
import {withSecondAsking} from './retries';

const tooSlow = () => new RequestFailure('This takes too long', undefined, 'too slow');
const seconds = (count: number) => jest.advanceTimersByTimeAsync(count * 1000);

/** Each call is answered after as many seconds as the test says, or never. */
function slowServer(...delays: number[]) {
  let asked = 0;
  const send: APIClient = ({timeout = 25_000}) => {
    const number = ++asked;
    const delay = (delays[number - 1] ?? Infinity) * 1000;
    return new Promise((resolve, reject) => {
      if (delay < timeout) setTimeout(resolve, delay, {body: number} as Reply);
      else setTimeout(() => reject(tooSlow()), timeout);
    });
  };
  return {ask: withSecondAsking(send), times: () => asked};
}

test.each([
  ['the line has lost the first one', [Infinity, 1], 11, 2],
  ['the server takes its time', [17, 17], 17, 1],
])('a read that hangs is asked for once more beside it: %s', async (_, delays, end, answer) => {
  const {ask, times} = slowServer(...delays);
  const told = jest.fn();
  void ask({path: 'orders'}).then(told);
  await seconds(end - 0.1);
  expect(told).not.toHaveBeenCalled();
  await seconds(0.2);
  expect(told).toHaveBeenCalledWith({body: answer});
  await seconds(30);
  expect(times()).toBe(2);
});

test('what never comes is given up in time; a change goes out once', async () => {
  const {ask, times} = slowServer();
  const end = jest.fn();
  ask({path: 'orders'}).catch(end);
  await seconds(25.1);
  expect(end).toHaveBeenCalledWith(tooSlow());
  expect(times()).toBe(2);
  ask({path: 'orders', method: 'post', changes: 'orders'}).catch(end);
  await seconds(26);
  expect(times()).toBe(3);
});
