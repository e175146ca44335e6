export {handleLogin, type LoginPayload} from './login';
export {handleLogout} from './logout';
export {useSyncUserDataOnAppStateChange} from './useForegroundSync';
export {sellerTraits, useUserService} from './useUserService';
