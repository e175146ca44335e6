import {buildValues} from '@/platform/buildValues';

/** The settings of this build, constant for the life of the process. */
export const envConfig = buildValues;

// These say which edition runs, not how its code was bundled: a demo build is optimised, too.
export const __DEV__ = envConfig.DEV === true;
export const __ZEP__ = envConfig.ZEP === true;
export const __PRODUCTION__ = envConfig.PRODUCTION === true;
