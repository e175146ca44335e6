/*
 * Drives the hook without drawing a dialog: `open` sends a request through `show`, and `answer`
 * plays the person by calling the `onChange` of the current dialog state. The tests follow the
 * chain from day to time, the limits, backing out, and a request made inside an answer.
 */
import {act, renderHook} from '@testing-library/react-native';
import {useDateTimePicker} from './useDateTimePicker';

/**
 * Takes day and time, as '05T15:00'. Text without a zone is read as local time.
 */
const at = (time: string) => new Date(`2026-03-${time}:00`);
const onChange = jest.fn();
beforeEach(() => onChange.mockClear());

function open(request: Parameters<ReturnType<typeof useDateTimePicker>[1]['show']>[0]) {
  const {result} = renderHook(() => useDateTimePicker());
  act(() => result.current[1].show(request));
  return {
    // A function, since each state change replaces `result.current` and a copy taken once would go
    // stale.
    dialog: () => result.current[0],
    answer: (date?: Date) => act(() => result.current[0].onChange(date)),
  };
}

test('on Android a date with a time takes two dialogs and keeps to its limits', () => {
  const minimumDate = at('05T15:00');
  const {dialog, answer} = open({mode: 'datetime', minimumDate, onChange});
  expect(dialog()).toMatchObject({visible: true, mode: 'date', minimumDate});
  answer(at('05T16:30'));
  expect(dialog()).toMatchObject({visible: true, mode: 'time', value: at('05T16:30')});
  expect(onChange).not.toHaveBeenCalled();
  // 09:00 on the same day lies before the limit of 15:00, so the limit itself is reported.
  answer(at('05T09:00'));
  expect(dialog().visible).toBe(false);
  expect(onChange.mock.calls).toEqual([[minimumDate]]);
});

test.each([
  ['the day', [undefined]],
  ['the time', [at('05T16:30'), undefined]],
])('backing out of %s reports that nothing was chosen', (_dialog, answers) => {
  const {dialog, answer} = open({mode: 'datetime', onChange});
  answers.forEach(answer);
  expect(dialog().visible).toBe(false);
  expect(onChange.mock.calls).toEqual([[undefined]]);
});

// The hook closes its dialog before it tells the caller, so the inner `show` sets the state last
// and stays open.
test('a choice can ask for the next one at once', () => {
  const {result} = renderHook(() => useDateTimePicker());
  const [, {show}] = result.current;
  act(() => show({onChange: () => show({mode: 'time', onChange})}));
  act(() => result.current[0].onChange(at('05T16:30')));
  expect(result.current[0]).toMatchObject({visible: true, mode: 'time'});
});
