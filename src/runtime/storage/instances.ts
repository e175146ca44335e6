import {openSecureStore} from '@/platform/secureStore';
import {envConfig} from '@/runtime/config';

/** What belongs to the device and survives logout. */
export const deviceInstance = openSecureStore('device-storage', envConfig.DEVICE_STORAGE_KEY);

/** What belongs to the logged-in seller. */
export const userInstance = openSecureStore('user-storage', envConfig.USER_STORAGE_KEY);
