import {type LinkingOptions, type ParamListBase} from '@react-navigation/native';
import {AppState, Platform} from 'react-native';
import {isBackgroundFetchAllowed} from '@/platform/background';
import {launchLink, onLink} from '@/platform/linkOpener';
import {launchNotification, onNotificationOpened} from '@/platform/notifications';
import {
  getActionFromState,
  getPathFromState,
  getStateFromPath,
  linkConfig,
  openUnlessKept,
  openURL,
  SELLER_APP_LINKING_PREFIXES,
  type Visitor,
} from '@/runtime/links';
import {linkOfTapped} from './tappedNotification';

let hasChangedState = false;
AppState.addEventListener('change', () => {
  hasChangedState = true;
});

/** An iPhone may start the app by itself, to fetch in the background: then nobody has tapped. */
async function isLaunchedBySeller(): Promise<boolean> {
  return Platform.OS !== 'ios' || hasChangedState || !(await isBackgroundFetchAllowed());
}

async function getInitialURL(): Promise<string | undefined> {
  const link = await launchLink();
  if (link !== null) return link;
  const payload = (await isLaunchedBySeller()) ? launchNotification() : undefined;
  return payload && linkOfTapped(payload);
}

function subscribe(listener: (link: string) => void): () => void {
  const stopLinks = onLink(listener);
  const stopNotifications = onNotificationOpened(payload => {
    const link = linkOfTapped(payload);
    if (link) listener(link);
  });
  return () => {
    stopLinks();
    stopNotifications();
  };
}

// In a browser the container reads the address bar and nothing else.
if (Platform.OS === 'web') subscribe(openURL);

/** How links reach the navigation container, and what they open in it. */
export const linking = (visitor: Visitor): LinkingOptions<ParamListBase> => ({
  getInitialURL,
  subscribe: listener => subscribe(link => openUnlessKept(link, () => listener(link))),
  prefixes: SELLER_APP_LINKING_PREFIXES,
  config: linkConfig(visitor),
  getStateFromPath,
  getPathFromState,
  getActionFromState,
});
