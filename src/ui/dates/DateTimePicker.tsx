import {DateTimePicker as PlatformPicker} from '@expo/ui/community/datetime-picker';
import {Platform} from 'react-native';
import type {DateTimeDialog} from './useDateTimePicker';

/** Android's date or time dialog. Elsewhere the choice is made in the shared drawer. */
export function DateTimePicker({visible, onChange, mode, ...rest}: DateTimeDialog) {
  if (!visible || Platform.OS !== 'android') return null;
  return (
    <PlatformPicker
      key={mode}
      mode={mode}
      presentation="dialog"
      is24Hour={false}
      onValueChange={(_event, date) => onChange(date)}
      onDismiss={() => onChange()}
      {...rest}
    />
  );
}
