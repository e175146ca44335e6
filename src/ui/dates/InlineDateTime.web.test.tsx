/*
 * Checks how the browser's input turns typed text into a date in each of its three modes, and that
 * an emptied field is reported apart from a choice.
 */
import {fireEvent, render, screen} from '@testing-library/react';
import {InlineDateTime} from './InlineDateTime';

/**
 * Differs from the typed values in day, hour and minute, so a half that is wrongly kept or lost
 * shows up.
 */
const evening = new Date(2026, 2, 4, 21, 7);

test.each([
  ['date', '2026-03-09', new Date(2026, 2, 9, 21, 7)],
  ['time', '08:30', new Date(2026, 2, 4, 8, 30)],
  ['datetime', '2026-03-09T08:30', new Date(2026, 2, 9, 8, 30)],
] as const)('a chosen %s leaves the rest as it was', (mode, typed, chosen) => {
  const onChange = jest.fn();
  const onEmpty = jest.fn();
  render(<InlineDateTime value={evening} mode={mode} onChange={onChange} onEmpty={onEmpty} />);
  const input = screen.getByLabelText(/Date|Time/);
  fireEvent.change(input, {target: {value: typed}});
  fireEvent.change(input, {target: {value: ''}});
  expect(onChange.mock.calls).toEqual([[chosen]]);
  expect(onEmpty).toHaveBeenCalledTimes(1);
});
