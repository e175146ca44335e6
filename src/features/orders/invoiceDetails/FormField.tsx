import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {getDateString} from '@/ui/format';
import {ErrorIcon} from '@/ui/icons';
import {Field, FieldLayout, Input} from '@/ui/inputs';
import {useHelperViews} from '@/ui/overlays';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type FieldDescriptor, type FieldValue} from './fields';

interface DatePickerProps {
  label: string;
  placeholder: string;
  date?: Date;
  onChange: (date: Date) => void;
}

function DatePicker({label, placeholder, date, onChange}: DatePickerProps) {
  const {dateTimePicker} = useHelperViews();
  const shown = date && getDateString(date);
  const pick = () =>
    dateTimePicker.show({value: date, onChange: picked => picked && onChange(picked)});
  return (
    <FieldLayout
      aria-label={`${label}, ${shown ?? placeholder}`}
      style={styles.date}
      onPress={pick}>
      <Text color={shown ? OvColors.Black : OvColors.BlackLight}>{shown ?? placeholder}</Text>
    </FieldLayout>
  );
}

/** A number that may still be half typed. */
const nonNegativeFloatRegex = /^(\d+\.?\d*|\.\d+)?$/;

interface FormFieldProps extends Partial<Omit<FieldDescriptor<unknown>, 'key'>> {
  label: string;
  placeholder: string;
  value: FieldValue;
  onChange: (value: FieldValue) => void;
  /** What is wrong with the value beside others. */
  errorMsg?: string;
}

/** A field that says at each key what is wrong; a number field refuses what is no number. */
export function FormField({
  label,
  placeholder,
  type,
  validations = [],
  value,
  onChange,
  errorMsg,
}: FormFieldProps) {
  const [ownError, setOwnError] = useState<string>();
  const error = errorMsg ?? ownError;

  const change = (next: FieldValue) => {
    setOwnError(validations.find(({check}) => !check(next))?.errorMsg);
    if (type !== 'number' || nonNegativeFloatRegex.test(String(next))) onChange(next);
  };

  return (
    <Field label={label} error={error} style={styles.field}>
      {type === 'date' ? (
        <DatePicker
          label={label}
          placeholder={placeholder}
          date={value instanceof Date ? value : undefined}
          onChange={change}
        />
      ) : (
        <Input
          value={String(value ?? '')}
          placeholder={placeholder}
          keyboardType={type === 'number' ? 'numeric' : 'default'}
          onChangeText={change}
          RightIcon={error && <ErrorIcon size={18} />}
          style={styles.box}
        />
      )}
    </Field>
  );
}

const styles = StyleSheet.create({
  field: {marginVertical: 8},
  // Lower than the kit's own fields.
  date: {minHeight: 40, borderRadius: 8},
  box: {height: 40, minHeight: 40, borderRadius: 8},
});
