import {envConfig} from '@/runtime/config';

/** The address of a picture in the seller portal's folder of the static host. */
export const portalImage = (file: string) => `${envConfig.STATIC_HOST}/ov-sp-static/images/${file}`;
