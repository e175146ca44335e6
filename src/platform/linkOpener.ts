import {getCustomTabsSupportingBrowsersAsync, openBrowserAsync} from 'expo-web-browser';
import {Linking, Platform} from 'react-native';
import {asyncStore} from './asyncStore';

/** Banks' pages may name another app's address as Android's browser reads it, "intent://…#Intent;scheme=upi;…". */
function plainAddress(address: string): string {
  const [, place, scheme] = /^intent:(.*)#Intent;(?:.*;)?scheme=([^;]+)/.exec(address) ?? [];
  return scheme ? `${scheme}:${place}` : address;
}

/** Hands an address to the phone: a web page, a mail, a call, another app. Rejects when none takes it. */
export const openOutside = async (address: string): Promise<void> => {
  await Linking.openURL(plainAddress(address));
};

/** Opens a web page in the browser, also one whose links the app takes itself. */
export async function openInBrowser(address: string): Promise<void> {
  if (Platform.OS !== 'android') return openOutside(address);
  // With no browser named, Android hands our own hosts' pages straight back to the app.
  const {defaultBrowserPackage, browserPackages} = await getCustomTabsSupportingBrowsersAsync();
  const browserPackage = defaultBrowserPackage ?? browserPackages[0];
  if (!browserPackage) throw new Error('This phone has no browser');
  await openBrowserAsync(address, {browserPackage});
}

const FOLLOWED = 'followed-link';
let hasLaunched = false;

/** The link that started the app: told once, so that it isn't followed again. */
export async function launchLink(): Promise<string | null> {
  // An iPhone names it as long as the app runs. Android may open the app several times while its code runs
  // on, each time by a link of its own; `plugins/withLinksFollowedOnce` makes it forget those that were told.
  if (Platform.OS === 'ios' && hasLaunched) return null;
  hasLaunched = true;
  const link = await Linking.getInitialURL();
  if (link === null) return null;
  const followed = await asyncStore.getItem(FOLLOWED);
  void asyncStore.removeItem(FOLLOWED);
  return link === followed ? null : link;
}

/** Links that reach the app while it runs. */
export function onLink(listener: (link: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({url}) => listener(url));
  return () => subscription.remove();
}

/** To be called before the app's code starts anew by itself: the phone will name the same link. */
export async function keepLinkFromReturning(): Promise<void> {
  const link = await Linking.getInitialURL();
  if (link !== null) await asyncStore.setItem(FOLLOWED, link);
}

/** What follows "#" in a browser's address bar. */
export const pageAnchor = (): string => '';
