import {envConfig} from '@/runtime/config';

/** The address at which the app gets a picture that the back-end names. */
export const getFormattedImageUrl = (address: string): string =>
  address.replace(envConfig.PICTURE_CDN, envConfig.STATIC_HOST);
