import {type LinkingOptions, type ParamListBase} from '@react-navigation/native';
import {Platform} from 'react-native';
import {launchLink, onLink} from '@/platform/linkOpener';
import {launchNotification, onNotificationOpened} from '@/platform/notifications';
import {
  getPathFromState,
  getStateFromPath,
  linkConfig,
  openURL,
  SELLER_APP_LINKING_PREFIXES,
  type Visitor,
} from '@/runtime/links';
import {keptForLogin} from './linkBeforeLogin';
import {linkOfTapped} from './tappedNotification';

async function getInitialURL(): Promise<string | undefined> {
  const link = await launchLink();
  if (link !== null) return keptForLogin(link);
  const payload = launchNotification();
  return payload && keptForLogin(linkOfTapped(payload));
}

export function onLinkFromOutside(listener: (link: string) => void): () => void {
  const stopLinks = onLink(link => listener(keptForLogin(link)));
  const stopNotifications = onNotificationOpened(payload => {
    const link = keptForLogin(linkOfTapped(payload));
    if (link) listener(link);
  });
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
