export {DateFormat, ReadableDateFormat} from './DateFormat';
export {DatePicker} from './DatePicker';
export {DateRangePicker} from './DateRangePicker';
export {getDateString} from './period';
