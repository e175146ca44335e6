import {getCustomTabsSupportingBrowsersAsync, openBrowserAsync} from 'expo-web-browser';
import {Linking, Platform} from 'react-native';

/** Hands an address to the phone: a web page, a mail, a call, another app. Rejects when none takes it. */
export const openOutside = async (address: string): Promise<void> => {
  await Linking.openURL(address);
};

/** Opens a web page in the browser, also one whose links the app takes itself. */
export async function openInBrowser(address: string): Promise<void> {
  if (Platform.OS !== 'android') return openOutside(address);
  // With no browser named, Android hands our own hosts' pages straight back to the app.
  const {defaultBrowserPackage} = await getCustomTabsSupportingBrowsersAsync();
  await openBrowserAsync(address, {browserPackage: defaultBrowserPackage});
}

/** The link that started the app. */
export const launchLink = (): Promise<string | null> => Linking.getInitialURL();

/** Links that reach the app while it runs. */
export function onLink(listener: (link: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({url}) => listener(url));
  return () => subscription.remove();
}

/** What follows "#" in a browser's address bar. */
export const pageAnchor = (): string => '';
