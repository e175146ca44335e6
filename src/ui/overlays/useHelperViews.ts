import {
  type DateRangePickerRequest,
  type DateTimePickerRequest,
  helperViewEvents,
  type PopupDescriptionRequest,
} from './helperViewEvents';

const {emit} = helperViewEvents;

const helperViewActions = {
  dateTimePicker: {
    show: (request: DateTimePickerRequest) => emit('showDateTimePicker', request),
  },
  dateRangePicker: {
    show: (request: DateRangePickerRequest) => emit('showDateRangePicker', request),
  },
  popupDescription: {
    show: (request: PopupDescriptionRequest) => emit('showPopupDescription', request),
  },
};

/** Opens overlays that the app has once for all screens. Each closes by itself. */
export const useHelperViews = () => helperViewActions;
