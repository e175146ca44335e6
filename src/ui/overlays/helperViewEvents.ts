import {type RefObject, useEffect, useEffectEvent} from 'react';
import type {View} from 'react-native';
import type {CalendarProps} from 'react-native-calendars';
import type {AlertRequest} from './showAlert';

export interface DateTimePickerRequest {
  /** Where the picker starts; now when not given. */
  value?: Date;
  mode?: 'date' | 'time' | 'datetime';
  minimumDate?: Date;
  maximumDate?: Date;
  /** Called without a date when the seller backs out of an Android dialog. */
  onChange: (date?: Date) => void;
}

/** The rest goes to the month calendar. */
export interface DateRangePickerRequest extends CalendarProps {
  onChange: (period: {startDate: Date; endDate: Date}) => void;
}

export interface PopupDescriptionRequest {
  targetRef: RefObject<View | null>;
  description: string;
}

/** What any code may ask the app's overlay host for. */
interface HelperViewEvents {
  showDateTimePicker: [DateTimePickerRequest];
  showDateRangePicker: [DateRangePickerRequest];
  showPopupDescription: [PopupDescriptionRequest];
  showAlert: [AlertRequest];
}

type EventName = keyof HelperViewEvents;
type Handler<Name extends EventName> = (...request: HelperViewEvents[Name]) => void;

const handlers = new Map<EventName, Set<Handler<never>>>();

export const helperViewEvents = {
  on<Name extends EventName>(name: Name, handler: Handler<Name>): () => void {
    const listening = handlers.get(name) ?? new Set();
    handlers.set(name, listening.add(handler as Handler<never>));
    return () => listening.delete(handler as Handler<never>);
  },
  emit<Name extends EventName>(name: Name, ...request: HelperViewEvents[Name]): void {
    handlers.get(name)?.forEach(handler => (handler as Handler<Name>)(...request));
  },
};

/** Listens for as long as the calling component is mounted. */
export function useHelperViewEvents<Name extends EventName>(name: Name, handler: Handler<Name>) {
  const onEvent = useEffectEvent(handler);
  useEffect(() => helperViewEvents.on(name, (...request) => onEvent(...request)), [name]);
}
