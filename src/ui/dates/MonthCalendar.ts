/** The calendar library behind a module of its own, which loads when a calendar first opens. */
export {default} from 'react-native-calendars/src/calendar';
