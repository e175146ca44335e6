import {earlierDay, weeksUntil} from './weeks';

test('the weeks end with the earlier time, on the day that its own text names', () => {
  const lastDay = earlierDay('2024-05-21T01:00:00+05:30', '2024-05-20T21:00:00Z');
  expect(lastDay).toBe('2024-05-21');
  expect(weeksUntil('2024-03-03')).toEqual({
    current: {range_from: '2024-02-26', range_to: '2024-03-03'},
    prev: {range_from: '2024-02-19', range_to: '2024-02-25'},
  });
});
