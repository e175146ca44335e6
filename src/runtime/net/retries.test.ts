import {RequestFailure, type APIClient} from './request';
import {withRetries} from './retries';

test('a read that hangs is asked once more after ten seconds; a change and a read that names its own time are not', async () => {
  const waits: (number | undefined)[] = [];
  const hangs: APIClient = async ({timeout}) => {
    waits.push(timeout);
    throw new RequestFailure('This takes too long', undefined, 'too slow');
  };
  const send = async (call: object) => {
    waits.length = 0;
    const outcome = withRetries(hangs)({path: 'orders', ...call}).catch((error: Error) => error);
    await jest.advanceTimersByTimeAsync(5000);
    expect(await outcome).toBeInstanceOf(RequestFailure);
    return [...waits];
  };
  expect(await send({})).toEqual([10_000, 15_000]);
  expect(await send({timeout: 60_000})).toEqual([60_000]);
  expect(await send({method: 'post', changes: 'orders'})).toEqual([undefined]);
});
