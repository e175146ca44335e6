export {getUrl} from './getUrl';
export {addCommas, interpolateValue, isNumber, isNumeric, readableNum, round} from './numbers';
export {RemoteImages} from './RemoteImages';
