import {useState} from 'react';
import {Platform} from 'react-native';
import {ask} from '../overlays/ask';
import {type DateTimePickerRequest, useHelperViewEvents} from '../overlays/helperViewEvents';
import {DatePickerDrawer} from './DatePickerDrawer';

/** The Android dialog that is open now. */
export interface DateTimeDialog extends Omit<DateTimePickerRequest, 'mode' | 'value'> {
  visible: boolean;
  value: Date;
  mode: 'date' | 'time';
}

/** A dialog for the day, or one for the time, doesn't hold to limits that lie within a day. */
function within(date: Date, {minimumDate, maximumDate}: DateTimePickerRequest) {
  if (minimumDate && date < minimumDate) return minimumDate;
  return maximumDate && date > maximumDate ? maximumDate : date;
}

async function chooseInDrawer(request: DateTimePickerRequest) {
  const date = await ask<Date>(answer => (
    <DatePickerDrawer
      {...request}
      title="Pick a Date"
      onCancel={() => answer()}
      onChange={answer}
    />
  ));
  if (date) request.onChange(within(date, request));
}

const closed = (): DateTimeDialog => ({
  visible: false,
  value: new Date(),
  mode: 'date',
  onChange() {},
});

/** The host's side of the date and time picker. On Android a date with a time takes two dialogs. */
export function useDateTimePicker() {
  const [dialog, setDialog] = useState(closed);

  const chooseInDialogs = (request: DateTimePickerRequest) => {
    const {value = new Date(), mode = 'date', minimumDate, maximumDate} = request;
    const answer = (date?: Date) => {
      setDialog(closed);
      request.onChange(date && within(date, request));
    };
    const askTime = (day: Date) =>
      setDialog({visible: true, value: day, mode: 'time', onChange: answer});
    setDialog({
      visible: true,
      value,
      mode: mode === 'time' ? 'time' : 'date',
      minimumDate,
      maximumDate,
      onChange: date => (date && mode === 'datetime' ? askTime(date) : answer(date)),
    });
  };

  const show = Platform.OS === 'android' ? chooseInDialogs : chooseInDrawer;
  useHelperViewEvents('showDateTimePicker', show);
  return [dialog, {show}] as const;
}
