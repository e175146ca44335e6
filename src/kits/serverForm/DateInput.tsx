import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import {DatePicker} from '@/ui/dates';
import {type FieldInputProps} from './FieldInput';
import {firstText} from './schema';

dayjs.extend(customParseFormat);

const format = 'DD-MM-YYYY';

/** The server takes the day as it is where the seller is; what it holds may also be a time stamp. */
function readDay(text: string) {
  const day = [dayjs(text, format, true), dayjs(text)].find(date => text && date.isValid());
  return day?.toDate();
}

export function DateInput({field, values, disabled, onChange}: FieldInputProps) {
  return (
    <DatePicker
      mode="date"
      title={field.title ?? ''}
      value={readDay(firstText(values))}
      disabled={disabled}
      onChange={date => onChange([{value: dayjs(date).format(format)}])}
    />
  );
}
