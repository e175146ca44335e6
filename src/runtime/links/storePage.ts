import {Platform} from 'react-native';
import {envConfig} from '@/runtime/config';
import {openURL} from './openURL';

const {ANDROID_APP_STORE_LINK, IOS_APP_STORE_LINK} = envConfig;

/** The app's page in the phone's store. */
export const openStorePage = (): void =>
  openURL(Platform.OS === 'ios' ? IOS_APP_STORE_LINK : ANDROID_APP_STORE_LINK);

/** The same page as Indian buyers of apps see it, whatever the phone's language and country. */
export const openIndianStorePage = (): void =>
  openURL(
    Platform.OS === 'ios'
      ? IOS_APP_STORE_LINK.replace('/app/', '/in/app/')
      : `${ANDROID_APP_STORE_LINK}&hl=en_IN`,
  );
