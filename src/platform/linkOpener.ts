import {getCustomTabsSupportingBrowsersAsync, openBrowserAsync} from 'expo-web-browser';
import {Linking, Platform} from 'react-native';
import {asyncStore} from './asyncStore';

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

const FOLLOWED = 'followed-link';
let followed: string | null = null;

/**
 * The link that started the app. The phone goes on naming it when it draws the app anew, say after a
 * change of the letters' size; but it has been followed by then.
 */
export async function launchLink(): Promise<string | null> {
  const link = await Linking.getInitialURL();
  if (link === null) return null;
  const last = followed ?? (await asyncStore.getItem(FOLLOWED));
  followed = link;
  void asyncStore.removeItem(FOLLOWED);
  return link === last ? null : link;
}

/** Links that reach the app while it runs. */
export function onLink(listener: (link: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({url}) => {
    followed = url;
    listener(url);
  });
  return () => subscription.remove();
}

/** To be called before the app's code starts anew by itself: it remembers nothing. */
export async function keepLinkFromReturning(): Promise<void> {
  if (followed !== null) await asyncStore.setItem(FOLLOWED, followed);
}

/** What follows "#" in a browser's address bar. */
export const pageAnchor = (): string => '';
