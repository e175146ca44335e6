/*
 * Keeps the request that the shared picker is showing: a 'showDateRangePicker' event opens it, and
 * a choice or `hide` puts the closed state back.
 */
import {useState} from 'react';
import {type DateRangePickerRequest, useHelperViewEvents} from '../overlays/helperViewEvents';

interface DateRangePickerState extends DateRangePickerRequest {
  visible: boolean;
}

const closed: DateRangePickerState = {visible: false, onChange() {}};

/** The host's side of the date-range picker. */
export function useDateRangePicker() {
  const [state, setState] = useState(closed);
  const hide = () => setState(closed);
  useHelperViewEvents('showDateRangePicker', request =>
    setState({
      ...request,
      visible: true,
      onChange(period) {
        // Comes first, so that a new request made inside the caller's `onChange` isn't closed
        // again.
        hide();
        request.onChange(period);
      },
    }),
  );
  return [state, {hide}] as const;
}
