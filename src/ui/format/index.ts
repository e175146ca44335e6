export {counted, withCount} from './counts';
export {
  formatAgo,
  formatDay,
  formatMoment,
  formatMonth,
  formatPeriod,
  getDateString,
  readMoment,
} from './dates';
export {fixImageUrl} from './fixImageUrl';
export {getUrl} from './getUrl';
export {addCommas, interpolateValue, isNumber, readableNum, round} from './numbers';
export {type Amount, rupees, shortRupees} from './money';
export {RemoteImages} from './RemoteImages';
export {portalImage, remoteImage} from './staticHost';
export {capitalize, capitalizeSnakeCase, nameAndValue} from './texts';
