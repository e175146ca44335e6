export {forgetDashboardSession, keepDashboardPage, openDashboardSession} from './dashboardSession';
export {handleLogin, type LoginPayload} from './login';
export {handleLogout, wasLogoutAskedFor} from './logout';
export {useSyncUserDataOnAppStateChange} from './useForegroundSync';
export {sellerTraits, useUserService} from './useUserService';
