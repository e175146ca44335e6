/*
 * Covers the choice of a period by tapping days: in the picker alone, in the one that an event
 * opens through `HelperViews`, and in the marks that colour the days. The calendar is loaded
 * lazily, so the tests that draw it wait for a day's text before the first tap. Taps carry days as
 * text, while the reported period is compared with local midnights, where month 2 is March.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {Phone} from '@test/Phone';
import {HelperViews} from '../overlays/HelperViews';
import {helperViewEvents} from '../overlays/helperViewEvents';
import {DateRangePicker} from './DateRangePicker';
// Loads on first use; a first load takes longer than the test may.
import './MonthCalendar';
import {markPeriod} from './period';

// The tap on 5 comes second but lies before 10, so the picker turns the pair round to 5 and 10
// March.
test('two taps, in either order, report the period as local days', async () => {
  const onChange = jest.fn();
  render(
    <DateRangePicker visible onClose={() => {}} onChange={onChange} initialDate="2026-03-01" />,
  );
  screen.getByText('Choose the first day');
  fireEvent.press(await screen.findByText('10'));
  screen.getByText('Choose the last day');
  fireEvent.press(screen.getByText('5'));
  screen.getByText('5 Mar - 10 Mar 2026');
  // Taps fill only the picker's own state; the caller hears nothing before APPLY.
  expect(onChange).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('APPLY'));
  expect(onChange.mock.calls).toEqual([
    [{startDate: new Date(2026, 2, 5), endDate: new Date(2026, 2, 10)}],
  ]);
});

test('the picker that all screens share closes once a period is chosen', async () => {
  const onChange = jest.fn();
  render(<HelperViews />, {wrapper: Phone});
  const request = {onChange, initialDate: '2026-03-01'};
  act(() => helperViewEvents.emit('showDateRangePicker', request));
  await screen.findByText('10');
  act(() => jest.advanceTimersByTime(300));
  ['5', '10', 'APPLY'].forEach(name => fireEvent.press(screen.getByText(name)));
  act(() => jest.runOnlyPendingTimers());
  expect(onChange).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('APPLY')).not.toBeOnTheScreen();
});

test('where the first tap is the start, no earlier day can end the period', async () => {
  const onChange = jest.fn();
  const month = {initialDate: '2026-03-01', maxDate: '2026-03-20'};
  render(
    <DateRangePicker visible firstTapStarts onClose={() => {}} onChange={onChange} {...month} />,
  );
  fireEvent.press(await screen.findByText('10'));
  // The 5 lies before the first day and the 21 after `maxDate`, so neither tap counts and 12 ends
  // the period.
  ['5', '21', '12', 'APPLY'].forEach(name => fireEvent.press(screen.getByText(name)));
  expect(onChange.mock.calls).toEqual([
    [{startDate: new Date(2026, 2, 10), endDate: new Date(2026, 2, 12)}],
  ]);
});

test('a period is marked from its first day to its last, over the end of a month', () => {
  const marks = markPeriod('2026-02-27', '2026-03-01');
  // A day in the middle carries neither property, and `!!` turns the missing ones into false.
  const flags = Object.entries(marks).map(([day, {startingDay, endingDay}]) => [
    day,
    !!startingDay,
    !!endingDay,
  ]);
  expect(flags).toEqual([
    ['2026-02-27', true, false],
    ['2026-02-28', false, false],
    ['2026-03-01', false, true],
  ]);
  // A single day returns early with the bare mark, so the property itself is missing, not merely
  // false.
  expect(markPeriod('2026-03-01', '2026-03-01')['2026-03-01']).not.toHaveProperty('startingDay');
});
