import {findFocusedRoute, getStateFromPath as standardState} from '@react-navigation/native';
import {openInBrowser, pageAnchor} from '@/platform/linkOpener';
import {__DEV__, envConfig} from '@/runtime/config';
import {holdsSecret, withoutNote, withoutTitle} from './getPathFromState';
import {linkConfig, opensAlone} from './linkConfig';
import {leaveFor} from './outside';
import {pathOfAppLink} from './prefixes';
import {updateDeeplink} from './updateDeeplink';
import {updateUniversalLink} from './updateUniversalLink';

type Options = Parameters<typeof standardState>[1];

/** Where a link leads: to screens, or to a page that only the web dashboard has. */
interface Destination {
  state?: ReturnType<typeof standardState>;
  webPage?: string;
}

const isOfDashboard = (path: string) =>
  path.startsWith('/index.html#dashboard') || path.startsWith('/LearningCenter');

/** Of a name that comes twice the first value counts, and one without a value says nothing. */
const asTexts = (params: object = {}) =>
  Object.fromEntries(
    Object.entries(params)
      .map(([name, value]) => [name, [value].flat()[0]])
      .filter(([, text]) => text !== null),
  );

function withoutWhatLiesBeneath(state: NonNullable<Destination['state']>): Destination['state'] {
  const [area] = state.routes.slice(-1);
  const screen = area.state?.routes.at(-1);
  if (!screen || !opensAlone(area.name, screen.name, screen.params)) return state;
  return {...state, routes: [...state.routes.slice(0, -1), {...area, state: {routes: [screen]}}]};
}

/** Nothing for a path that no screen answers to. `options` is the `linkConfig` in force. */
export function destinationOf(path: string, options: Options): Destination {
  const appPath = isOfDashboard(path) ? updateUniversalLink(path) : withoutNote(path);
  if (appPath === undefined) return {webPage: envConfig.DASHBOARD_ORIGIN + path};
  if (!appPath) return {};

  // The route keeps this path; in a browser it becomes the address, which must not be relative.
  const state = standardState(updateDeeplink(appPath).replace(/^\/*/, '/'), options);
  const screen = state && findFocusedRoute(state);
  if (screen && holdsSecret(screen.params)) delete screen.path;
  if (screen) screen.params = withoutTitle(asTexts(screen.params));
  const route = state?.routes.at(-1)?.name;
  if (!route || (route === 'Debug' && !__DEV__)) return {};
  // The business screens need a seller, even where a navigator has them all registered.
  if (options?.initialRouteName === 'Login' && route !== 'Login') {
    return {state: {routes: [{name: 'Login'}]}};
  }
  return {state: withoutWhatLiesBeneath(state)};
}

/** Whether a link leads to a screen of the app, once somebody is logged in. */
export function hasScreen(link: string): boolean {
  const path = pathOfAppLink(link);
  const config = linkConfig({isLoggedIn: true, isHyperlocalSeller: false});
  return path !== undefined && destinationOf(path, config).state !== undefined;
}

/** For the navigation container. */
export const getStateFromPath: typeof standardState = (path, options) => {
  // The container leaves out the part of a browser's address that names the dashboard's page.
  const fullPath = path === '/index.html' ? path + pageAnchor() : path;
  const {state, webPage} = destinationOf(fullPath, options);
  if (webPage) void leaveFor(webPage, openInBrowser);
  return state;
};
