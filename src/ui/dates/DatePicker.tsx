import type {ReactElement} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import {formatDay} from '../format/dates';
import {PickerField} from '../inputs/PickerField';
import {CalendarIcon} from '../icons/glyphs';
import {DatePickerDrawer, type DatePickerDrawerProps} from './DatePickerDrawer';

interface DatePickerProps extends Omit<DatePickerDrawerProps, 'onCancel'> {
  style?: StyleProp<ViewStyle>;
  disabled?: boolean;
  /** The shared drawer, or one of the screen's own. */
  drawerActions: {show(content: ReactElement): void; hide(): void};
}

/** A form's date field. */
export function DatePicker({
  value,
  style,
  disabled,
  drawerActions,
  title,
  onChange,
  ...rest
}: DatePickerProps) {
  const openDrawer = () =>
    drawerActions.show(
      <DatePickerDrawer
        {...rest}
        title={title}
        value={value}
        onCancel={drawerActions.hide}
        onChange={date => {
          drawerActions.hide();
          onChange(date);
        }}
      />,
    );
  return (
    <PickerField
      title={title}
      LeftIcon={CalendarIcon}
      style={style}
      disabled={disabled}
      onPress={openDrawer}>
      {formatDay(value)}
    </PickerField>
  );
}
