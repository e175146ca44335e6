export {Chart} from './Chart';
export {type ChartGraph} from './graph';
