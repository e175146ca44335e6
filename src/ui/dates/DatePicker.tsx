/*
 * Shows the chosen day in a field and, when pressed, asks for another in a drawer. The value stays
 * with the parent: the drawer's answer goes to `onChange`, and the field changes once a new
 * `value` comes back.
 */
import type {StyleProp, ViewStyle} from 'react-native';
import {formatDay} from '../format/dates';
import {PickerField} from '../inputs/PickerField';
import {CalendarIcon} from '../icons/glyphs';
import {ask} from '../overlays/ask';
import {DatePickerDrawer, type DatePickerDrawerProps} from './DatePickerDrawer';

/**
 * `onCancel` is left out because the field itself answers the drawer's cancel.
 */
interface DatePickerProps extends Omit<DatePickerDrawerProps, 'onCancel'> {
  style?: StyleProp<ViewStyle>;
  disabled?: boolean;
}

/** A form's date field. */
export function DatePicker({value, style, disabled, title, onChange, ...rest}: DatePickerProps) {
  const choose = async () => {
    const date = await ask<Date>(answer => (
      <DatePickerDrawer
        {...rest}
        title={title}
        value={value}
        onCancel={() => answer()}
        onChange={answer}
      />
    ));
    // A cancelled drawer answers without a date, and the parent then hears nothing.
    if (date) onChange(date);
  };
  return (
    <PickerField
      title={title}
      LeftIcon={CalendarIcon}
      style={style}
      disabled={disabled}
      onPress={() => void choose()}>
      {formatDay(value)}
    </PickerField>
  );
}
