export {DateFormat, ReadableDateFormat} from './DateFormat';
export {DatePicker} from './DatePicker';
export {getDateString} from './period';
