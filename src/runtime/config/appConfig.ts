import {__DEV__, __ZEP__, envConfig} from './edition';

/** Which mobile-API address and version the app talks to, and which it could. */
export interface AppConfig {
  selectedMapiEndPoint: string;
  selectedMapiVersion: string;
  mapiEndpoint: readonly {name: string; value: string}[];
  mapiVersion: readonly string[];
  /** Typed in the debug menu; counts while `selectedMapiEndPoint` is "custom". */
  selectedMapiCustomEndPoint?: string;
}

const allVersions = ['v17', 'v18', 'v19', 'v20', 'v21'];

export const releaseAppConfig: AppConfig = {
  selectedMapiEndPoint: 'release',
  selectedMapiVersion: 'v21',
  mapiEndpoint: [{name: 'release', value: envConfig.ENDPOINT_RELEASE}],
  mapiVersion: ['v21'],
};

export const zepAppConfig: AppConfig = {
  selectedMapiEndPoint: 'preprod',
  selectedMapiVersion: 'v21',
  mapiEndpoint: [
    {name: 'preprod', value: envConfig.ENDPOINT_PREPROD},
    {name: 'release', value: envConfig.ENDPOINT_INTERNAL},
  ],
  mapiVersion: allVersions,
};

export const devAppConfig: AppConfig = {
  selectedMapiEndPoint: 'stage',
  selectedMapiVersion: 'v21',
  mapiEndpoint: [
    {name: 'stage', value: envConfig.ENDPOINT_STAGE},
    {name: 'preprod', value: envConfig.ENDPOINT_PREPROD},
    {name: 'release', value: envConfig.ENDPOINT_RELEASE},
    {name: 'zep', value: envConfig.ENDPOINT_PREPROD},
    {name: 'custom', value: ''},
  ],
  mapiVersion: allVersions,
};

export function getDefaultAppConfig(): AppConfig {
  if (__DEV__) return devAppConfig;
  return __ZEP__ ? zepAppConfig : releaseAppConfig;
}
