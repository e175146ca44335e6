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
export {portalImage} from './portalImage';
export {RemoteImages} from './RemoteImages';
export {capitalize, capitalizeSnakeCase} from './texts';
