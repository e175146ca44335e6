import dayjs from 'dayjs';
import {getFontFamily} from '../text/faces';
import {orvantaPalette} from '../theme/palette';
import type {DateTimeMode, InlineDateTimeProps} from './InlineDateTime';

const inputs: Record<DateTimeMode, {type: string; format: string}> = {
  date: {type: 'date', format: 'YYYY-MM-DD'},
  time: {type: 'time', format: 'HH:mm'},
  datetime: {type: 'datetime-local', format: 'YYYY-MM-DDTHH:mm'},
};

/** The browser's own input. What it doesn't ask for, the day or the time, stays as it was. */
export function InlineDateTime({
  value,
  mode = 'date',
  minimumDate,
  maximumDate,
  onChange,
  onEmpty,
}: InlineDateTimeProps) {
  const {type, format} = inputs[mode];
  const asText = (date?: Date) => date && dayjs(date).format(format);

  const change = (text: string) => {
    const day = mode === 'time' ? dayjs(value).format('YYYY-MM-DD') : text.slice(0, 10);
    const time = mode === 'date' ? dayjs(value).format('HH:mm') : text.slice(-5);
    const date = dayjs(`${day}T${time}`);
    if (text && date.isValid()) onChange(date.toDate());
    else onEmpty?.();
  };

  return (
    <input
      // Not controlled: a redraw would throw away a date that is only half typed.
      defaultValue={asText(value)}
      type={type}
      min={asText(minimumDate)}
      max={asText(maximumDate)}
      aria-label={mode === 'time' ? 'Time' : 'Date'}
      onChange={event => change(event.target.value)}
      style={style}
    />
  );
}

const style = {
  boxSizing: 'border-box',
  width: '100%',
  height: 56,
  padding: 12,
  border: `1px solid ${orvantaPalette.BLACK_LIGHT}`,
  borderRadius: 4,
  outlineColor: orvantaPalette.BLUE_DARK,
  color: orvantaPalette.BLACK_DARK,
  fontFamily: getFontFamily(),
  fontSize: 16,
} as const;
