import {envConfig} from '@/runtime/config';

export const picture = (file: string) => ({uri: `${envConfig.STATIC_HOST}/images/${file}`});
