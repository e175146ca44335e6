export {DatePicker} from './DatePicker';
export {DateRangePicker} from './DateRangePicker';
