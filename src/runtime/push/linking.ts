import {type LinkingOptions, type ParamListBase} from '@react-navigation/native';
import {Platform} from 'react-native';
import {launchLink, onLink} from '@/platform/linkOpener';
import {launchNotification, onNotificationOpened} from '@/platform/notifications';
import {
  getPathFromState,
  getStateFromPath,
  hasScreen,
  isAppLink,
  linkConfig,
  openURL,
  SELLER_APP_LINKING_PREFIXES,
  type Visitor,
} from '@/runtime/links';
import {keptForLogin} from './linkBeforeLogin';
import {linkOfTapped} from './tappedNotification';

/** Nothing for the dashboard's address without a page in it: that asks for the app alone. */
const linkToFollow = (link?: string) =>
  link && /^https?:\/\/[^/?#]+\/?(\?[^#]*)?$/.test(link) ? undefined : keptForLogin(link);

/** The phone gives every link of our scheme to the app. One that it doesn't know would come back for ever. */
const ownLink = (link: string) => (isAppLink(link) ? link : undefined);

async function getLaunchLink(): Promise<string | undefined> {
  const link = await launchLink();
  if (link !== null) return ownLink(link);
  const payload = launchNotification();
  return payload && linkOfTapped(payload);
}

async function getInitialURL(): Promise<string | undefined> {
  const link = linkToFollow(await getLaunchLink());
  if (!link || hasScreen(link)) return link;
  // The app can't start with it. From its first screen it leads to the feature, or into the browser.
  openURL(link);
}

export function onLinkFromOutside(listener: (link: string) => void): () => void {
  const follow = (asked?: string) => {
    const link = linkToFollow(asked);
    if (link) listener(link);
  };
  const stopLinks = onLink(link => follow(ownLink(link)));
  const stopNotifications = onNotificationOpened(payload => follow(linkOfTapped(payload)));
  return () => {
    stopLinks();
    stopNotifications();
  };
}

// In a browser the container reads the address bar and nothing else.
if (Platform.OS === 'web') onLinkFromOutside(openURL);

/** How links reach the navigation container, and what they open in it. */
export const linking = (visitor: Visitor): LinkingOptions<ParamListBase> => ({
  getInitialURL,
  subscribe: () => onLinkFromOutside(openURL),
  prefixes: SELLER_APP_LINKING_PREFIXES,
  config: linkConfig(visitor),
  getStateFromPath,
  getPathFromState,
});
