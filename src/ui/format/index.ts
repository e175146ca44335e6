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
export {portalImage, remoteImage} from './staticHost';
export {capitalize, capitalizeSnakeCase} from './texts';
