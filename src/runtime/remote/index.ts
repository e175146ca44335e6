export {NavigationLook, updateDCSConfig, useDCSConfig, useHasBottomTabs} from './flags';
export {getRemoteValue, initRemoteConfig, loadConfig} from './remoteConfig';
export {getConfig, getConfigNameSpace} from './remoteConfigStore';
