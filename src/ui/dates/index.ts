export {DatePicker} from './DatePicker';
export {DateRangePicker} from './DateRangePicker';
export {formatDate, readMoment} from './moments';
export {getDateString} from './period';
