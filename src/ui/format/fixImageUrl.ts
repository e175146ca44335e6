import {envConfig} from '@/runtime/config';

const [scheme] = envConfig.STATIC_HOST.split('//');

/** Old records name pictures by a scheme that this build may not load: it has that of all others. */
export const fixImageUrl = (address?: string | null): string =>
  (address ?? '').replace(/^https?:/, scheme);
