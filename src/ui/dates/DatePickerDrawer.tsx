/*
 * Wraps the inline date input in a drawer with a draft of its own. Changes go to the draft, and
 * only a confirmation passes it to `onChange`.
 */
import {useState} from 'react';
import {Column} from '../layout/Row';
import {ValuePickerDrawer} from '../overlays/ValuePickerDrawer';
import {InlineDateTime, type InlineDateTimeProps} from './InlineDateTime';

export interface DatePickerDrawerProps extends Omit<InlineDateTimeProps, 'value' | 'onEmpty'> {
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
  // Read once, when the drawer mounts; a later `value` does not replace the draft. Without a
  // value, confirming at once reports the moment of opening.
  const [date, setDate] = useState(() => value ?? new Date());
  // While the input is empty, `date` still holds the previous choice, so confirming has to be
  // blocked.
  const [isEmpty, setEmpty] = useState(false);
  const change = (chosen: Date) => {
    setDate(chosen);
    setEmpty(false);
  };
  return (
    <ValuePickerDrawer
      title={title}
      onCancel={onCancel}
      onConfirm={() => onChange(date)}
      cannotConfirm={isEmpty}>
      <Column style={{marginBottom: 8}}>
        <InlineDateTime {...rest} value={date} onChange={change} onEmpty={() => setEmpty(true)} />
      </Column>
    </ValuePickerDrawer>
  );
}
