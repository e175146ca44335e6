import {Linking} from 'react-native';

/** Opens the app's page in the phone's settings, where a refused permission can be given. */
export const openPhoneSettings = (): Promise<void> => Linking.openSettings();
