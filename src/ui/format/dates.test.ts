/*
 * Checks the texts of days, moments and periods against a clock fixed at midnight on 25 December
 * 2026, since both the omitted year and "ago" depend on today.
 */
import {formatAgo, formatDay, formatMoment, formatPeriod, getDateString} from './dates';

beforeEach(() => jest.setSystemTime(new Date(2026, 11, 25)));

// The row with `+0530` holds only where the local zone is that far ahead of UTC. The space before
// AM or PM is expected as a no-break space, though the table shows a plain one.
test.each([
  [new Date(2026, 2, 9, 16, 5), '9 Mar, 4:05 PM'],
  ['2025-03-09T00:30:00.000', '9 Mar 2025, 12:30 AM'],
  ['2026-03-09T16:05:00.000+0530', '9 Mar, 4:05 PM'],
  [undefined, ''],
  [null, ''],
  ['soon', ''],
])('the moment %s reads "%s"', (date, text) =>
  expect(formatMoment(date)).toBe(text.replace(/ (?=[AP]M)/, '\u00a0')),
);

test('a period says once what its ends have in common', () => {
  expect(formatPeriod('2026-12-01', '2026-12-25')).toBe('1 Dec - 25 Dec 2026');
  expect(formatPeriod('2026-12-25T08:00', '2026-12-25T20:00')).toBe('25 Dec 2026');
  expect(formatPeriod('2025-12-28', '2026-01-03')).toBe('28 Dec 2025 - 3 Jan 2026');
});

test.each([
  ['2026-12-24T22:00', '2 hours ago'],
  ['2026-12-25T00:01', 'a few seconds ago'], // said by a server whose clock is ahead of the phone's
  ['', ''],
])('%s is "%s"', (date, text) => expect(formatAgo(date)).toBe(text));

test('servers get the day that the phone shows', () => {
  // In a zone more than half an hour ahead of UTC this is still 4 March there, so a UTC text would
  // name the wrong day.
  const afterMidnight = new Date(2026, 2, 5, 0, 30);
  expect([getDateString(afterMidnight), formatDay(afterMidnight)]).toEqual([
    '2026-03-05',
    '5 Mar 2026',
  ]);
});
