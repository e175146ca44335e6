import {envConfig} from '@/runtime/config';

/** A picture of the app's own that is not built into it. */
export const remoteImage = (file: string) => `${envConfig.STATIC_HOST}/images/${file}`;

/** A picture in the seller portal's folder. */
export const portalImage = (file: string) => `${envConfig.STATIC_HOST}/ov-sp-static/images/${file}`;
