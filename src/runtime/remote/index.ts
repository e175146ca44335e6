export {NavigationLook, updateDCSConfig, useDCSConfig, useNavigationState} from './flags';
export {getRemoteValue, initRemoteConfig, loadConfig} from './remoteConfig';
export {getConfig, getConfigNameSpace} from './remoteConfigStore';
