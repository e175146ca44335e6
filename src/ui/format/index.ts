export {fixImageUrl} from './fixImageUrl';
export {getUrl} from './getUrl';
export {
  addCommas,
  formatIndianShortNumber,
  interpolateValue,
  isNumber,
  parseNumber,
  readableNum,
  round,
} from './numbers';
export {RemoteImages} from './RemoteImages';
export {capitalizeSnakeCase} from './texts';
