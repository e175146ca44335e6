import type {ReactElement} from 'react';
import {
  type DateRangePickerRequest,
  type DateTimePickerRequest,
  type DrawerOptions,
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

/** The drawer that all screens share: what is shown next takes the place of its content. */
export const helperViewDrawerActions = {
  show: (content?: ReactElement, options?: DrawerOptions) =>
    emit('showBottomDrawer', content, options),
  hide: () => emit('hideBottomDrawer'),
};

const helperViewActions = {
  dateTimePicker: {show: showDateTimePicker},
  dateRangePicker: {show: showDateRangePicker, hide: hideDateRangePicker},
  popupDescription: {show: showPopupDescription, hide: hidePopupDescription},
  drawer: helperViewDrawerActions,
  snackbar,
};

/** Opens the app-wide overlays, from screens as from plain functions. `HelperViews` draws them. */
export const useHelperViews = () => helperViewActions;
