import {Platform} from 'react-native';
import {envConfig} from '@/runtime/config';
import {createAPIClient, MakeRequest} from '@/runtime/net';
import {getDeviceDetails} from '@/runtime/stores';

interface StoreEntries {
  resultCount: number;
  results: {version: string}[];
}

/** What the App Store's public lookup service knows of the app. */
export const itunesReq = () =>
  MakeRequest<StoreEntries>(
    {
      path: 'lookup',
      params: {bundleId: getDeviceDetails().bundleId},
      headers: {
        'Cache-Control': 'no-cache',
        'Content-Type': 'application/json',
        Accept: 'application/json',
      },
    },
    {APIClient: createAPIClient(envConfig.IOS_APP_STORE_LOOKUP)},
  );

/** Whether the installed version may still be used. The back-end knows by itself what Apple offers. */
export function isUpdateMandatory(latestVersion: string) {
  const {appVersionName, appVersionCode} = getDeviceDetails();
  return MakeRequest<{is_immediate: unknown}>(
    Platform.OS === 'ios'
      ? {
          path: 'device/immediate_update/ios',
          params: {installedversion: `v${appVersionName}b${appVersionCode}`},
        }
      : {
          path: 'device/immediate_update',
          params: {installedversion: envConfig.ANDROID_APP_CODE, latestVersion},
        },
  );
}
