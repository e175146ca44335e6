import {latestCall} from './latestCall';

test('only the newest call counts, and none after a cancel', () => {
  const calls = latestCall();
  const first = calls.begin();
  const second = calls.begin();
  expect([calls.isCurrent(first), calls.isCurrent(second)]).toEqual([false, true]);
  calls.cancel();
  expect(calls.isCurrent(second)).toBe(false);
});
