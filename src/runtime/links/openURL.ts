import {getActionFromState} from '@react-navigation/native';
import {openInBrowser} from '@/platform/linkOpener';
import {getSellerData} from '@/runtime/stores';
import {destinationOf} from './destination';
import {homeOf, linkConfig} from './linkConfig';
import {navigationRef} from './navigationRef';
import {openScreen} from './openScreen';
import {leaveFor} from './outside';
import {parseDeeplink} from './parseDeeplink';
import {pathOfAppLink} from './prefixes';

/** A tapped notification can start the app: its link waits for the first screen. */
function whenReady(open: () => void): void {
  if (navigationRef.isReady()) return open();
  const stop = navigationRef.addListener('ready', () => {
    stop();
    open();
  });
}

function openAppLink(link: string, path: string): void {
  const isLoggedIn = Boolean(getSellerData()?.seller_id);
  // Which route would lie beneath does not matter here: the app is open already.
  const config = linkConfig({isLoggedIn, isHyperlocalSeller: false});
  const {state, webPage} = destinationOf(path, config);
  // A tap should lead somewhere: a screen that the feature does not have, to the feature.
  const screens = state ?? destinationOf(`/${parseDeeplink(link).feature}`, config).state;
  const action = screens && getActionFromState(screens, config);
  if (action?.type === 'NAVIGATE') {
    const {name, params, state: area} = screens!.routes.at(-1)!;
    // Where no screen has the area's own path, that leads to the first one, also from another of them.
    const home = area ? undefined : homeOf(name);
    const goal = home ? {name, params: {screen: home, params}} : action.payload;
    const root = navigationRef.getRootState();
    const isOpen = root?.routes.some(route => route.name === name && route.state);
    const bringsOthers = !isOpen && !!area && area.routes.length > 1;
    openScreen(goal as Parameters<typeof openScreen>[0], {bringsOthers});
  } else if (webPage || link.startsWith('http')) {
    void leaveFor(webPage ?? link, openInBrowser);
  }
}

/**
 * Opens any link: screens of the app inside it, everything else outside. Never throws; an empty link
 * opens nothing.
 */
export function openURL(url: string | null | undefined): void {
  const link = typeof url === 'string' ? url.trim() : '';
  if (!link) return;
  const path = pathOfAppLink(link);
  if (path === undefined) void leaveFor(link);
  else whenReady(() => openAppLink(link, path));
}

interface DeeplinkPress<Params> {
  deeplink?: string | null;
  /** Asked first; the link opens only when it resolves to true. */
  onPress?: (press: {params?: Params; deeplink?: string | null}) => unknown;
  /** For `onPress` alone. */
  params?: Params;
}

/** `openURL` for a link whose press the caller may want to handle itself. */
export async function deeplinkOpener<Params>(press: DeeplinkPress<Params>): Promise<void> {
  const {deeplink, onPress, params} = press;
  if (!onPress || (await onPress({params, deeplink}))) openURL(deeplink);
}
