import {useState} from 'react';
import {Column} from '../layout/Row';
import {ValuePickerDrawer} from '../overlays/ValuePickerDrawer';
import {InlineDateTime, type InlineDateTimeProps} from './InlineDateTime';

export interface DatePickerDrawerProps extends Omit<InlineDateTimeProps, 'value'> {
  title: string;
  value?: Date | null;
  onCancel(): void;
}

/** Holds the date being chosen until "Confirm" reports it. */
export function DatePickerDrawer({
  title,
  value,
  onChange,
  onCancel,
  ...rest
}: DatePickerDrawerProps) {
  const [date, setDate] = useState(() => value ?? new Date());
  return (
    <ValuePickerDrawer title={title} onCancel={onCancel} onConfirm={() => onChange(date)}>
      <Column style={{marginBottom: 8}}>
        <InlineDateTime {...rest} value={date} onChange={setDate} />
      </Column>
    </ValuePickerDrawer>
  );
}
