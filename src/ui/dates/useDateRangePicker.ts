import {useState} from 'react';
import {type DateRangePickerRequest, useHelperViewEvents} from '../overlays/helperViewEvents';

interface DateRangePickerState extends DateRangePickerRequest {
  visible: boolean;
}

const closed: DateRangePickerState = {visible: false, onChange() {}};

/** The host's side of the date-range picker. */
export function useDateRangePicker() {
  const [state, setState] = useState(closed);
  const show = (request: DateRangePickerRequest) => setState({visible: true, ...request});
  const hide = () => setState(closed);
  useHelperViewEvents('showDateRangePicker', show);
  useHelperViewEvents('hideDateRangePicker', hide);
  return [state, {show, hide}] as const;
}
