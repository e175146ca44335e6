import {
  type DateRangePickerRequest,
  type DateTimePickerRequest,
  helperViewEvents,
  type PopupDescriptionRequest,
} from './helperViewEvents';
import {snackbar} from './snackbar';

const {emit} = helperViewEvents;

export const showDateTimePicker = (request: DateTimePickerRequest) =>
  emit('showDateTimePicker', request);

export const showDateRangePicker = (request: DateRangePickerRequest) =>
  emit('showDateRangePicker', request);
export const hideDateRangePicker = () => emit('hideDateRangePicker');

export const showPopupDescription = (request: PopupDescriptionRequest) =>
  emit('showPopupDescription', request);
export const hidePopupDescription = () => emit('hidePopupDescription');

const helperViewActions = {
  dateTimePicker: {show: showDateTimePicker},
  dateRangePicker: {show: showDateRangePicker, hide: hideDateRangePicker},
  popupDescription: {show: showPopupDescription, hide: hidePopupDescription},
  snackbar,
};

/** Opens the app-wide overlays, from screens as from plain functions. `HelperViews` draws them. */
export const useHelperViews = () => helperViewActions;
