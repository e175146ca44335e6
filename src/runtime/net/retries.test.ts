import {type APIClient, type Reply, RequestFailure} from './request';
import {withSecondAsking} from './retries';

const tooSlow = () => new RequestFailure('This takes too long', undefined, 'too slow');
const refusal = (status: number, scenario?: string) =>
  new RequestFailure('No', {status, statusText: '', headers: {}, body: {scenario}});
const oldToken = refusal(471, 'INVALID_TOKEN');
const seconds = (count: number) => jest.advanceTimersByTimeAsync(count * 1000);

/** Each call is refused, or answered after as many seconds as the test says, or never. */
function slowServer(...answers: (number | RequestFailure)[]) {
  let asked = 0;
  const send: APIClient = ({timeout = 25_000}) => {
    const number = ++asked;
    const answer = answers[number - 1] ?? Infinity;
    return new Promise((resolve, reject) => {
      if (typeof answer !== 'number') reject(answer);
      else if (answer * 1000 < timeout) setTimeout(resolve, answer * 1000, {body: number} as Reply);
      else setTimeout(() => reject(tooSlow()), timeout);
    });
  };
  return {ask: withSecondAsking(send), times: () => asked};
}

test.each([
  ['the line has lost the first one', [Infinity, 1], 11, {body: 2}],
  ['the server takes its time', [17, 17], 17, {body: 1}],
  ['what only the second one is refused decides nothing', [17, refusal(400)], 17, {body: 1}],
  ['but a token can be renewed at once', [Infinity, oldToken], 10, oldToken],
])('a read that hangs is asked for once more beside it: %s', async (_, answers, end, outcome) => {
  const {ask, times} = slowServer(...answers);
  const told = jest.fn();
  void ask({path: 'orders'}).then(told, told);
  await seconds(end - 0.1);
  expect(told).not.toHaveBeenCalled();
  await seconds(0.2);
  expect(told).toHaveBeenCalledWith(outcome);
  await seconds(30);
  expect(times()).toBe(2);
});

test('what never comes is given up in time; a change goes out once, also one that may be repeated', async () => {
  const {ask, times} = slowServer();
  const end = jest.fn();
  ask({path: 'orders'}).catch(end);
  await seconds(25.1);
  expect(end).toHaveBeenCalledWith(tooSlow());
  expect(times()).toBe(2);
  for (const changes of ['orders', 'nothing if sent twice'] as const) {
    ask({path: 'orders', method: 'post', changes}).catch(end);
  }
  await seconds(26);
  expect(times()).toBe(4);
});
