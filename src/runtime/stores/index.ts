export {appUpdateStore, getAppConfig} from './appUpdate';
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
export {getUserHeaders, setUserHeaders} from './userHeaders';
export {unsavedWork, useHasUnsavedWork} from './unsavedWork';
