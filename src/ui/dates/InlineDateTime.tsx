import {DateTimePicker} from '@expo/ui/community/datetime-picker';
import {Platform} from 'react-native';

export type DateTimeMode = 'date' | 'time' | 'datetime';

export interface InlineDateTimeProps {
  value: Date;
  mode?: DateTimeMode;
  minimumDate?: Date;
  maximumDate?: Date;
  onChange(value: Date): void;
  /** The seller took the date out, which only a browser's input allows. */
  onEmpty?(): void;
}

/** The platform's date and time picker as part of the page. */
export function InlineDateTime({onChange, onEmpty: _onEmpty, ...rest}: InlineDateTimeProps) {
  return (
    <DateTimePicker
      presentation="inline"
      display={Platform.OS === 'ios' ? 'spinner' : 'default'}
      is24Hour={false}
      onValueChange={(_event, date) => onChange(date)}
      {...rest}
    />
  );
}
