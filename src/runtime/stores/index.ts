export {appUpdateStore, getAppConfig, type AppUpdate} from './appUpdate';
export {debugSettings, updateDebugSettings, type DebugSettings} from './debugSettings';
export {
  deviceConfigStore,
  getDeviceConfig,
  setAppConfigInStorage,
  setDeviceConfigStore,
} from './deviceConfig';
export {
  collectDeviceDetails,
  deviceDetailsStore,
  getCodePushVersion,
  getDeviceDetails,
  setDeviceDetails,
  type DeviceDetails,
} from './deviceDetails';
export {
  DCSFeaturesToFetch,
  defaultDCSConfig,
  flagStore,
  getDCSConfig,
  type DCSConfig,
  type FlagName,
} from './flags';
export {chooseNavigationMode, chosenNavigationMode} from './navigationMode';
export {getSellerData, sellerStore, setSellerLoginData, type SellerProfile} from './seller';
export {getUserHeaders, setUserHeaders, userHeadersStore, type UserHeaders} from './userHeaders';
