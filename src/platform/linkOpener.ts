import {Linking} from 'react-native';

/** Hands an address to the phone: a web page, a mail, a call, another app. Rejects when none takes it. */
export const openOutside = async (address: string): Promise<void> => {
  await Linking.openURL(address);
};
