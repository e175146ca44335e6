import {getPathFromState as standardPath, type InitialState} from '@react-navigation/native';
import {homeOf, nestedPath} from './linkConfig';

type Route = Pick<InitialState['routes'][number], 'name' | 'params' | 'state'>;

/** Longer ones are contents, not names of things. */
const LONGEST_TEXT = 200;

/** Parameters that let anyone in who reads them. A browser keeps addresses, and shows them. */
const SECRETS = ['token'];

export const holdsSecret = (params: object = {}): boolean => SECRETS.some(name => name in params);

/** What a screen is called is the app's to say: a link would put words of its own above it. */
export function withoutTitle(params: {title?: unknown} = {}): object | undefined {
  const {title: _, ...others} = params;
  return Object.keys(others).length ? others : undefined;
}

const isTellable = ([name, value]: [string, unknown]) =>
  !SECRETS.includes(name) &&
  (['number', 'boolean'].includes(typeof value) ||
    (typeof value === 'string' && value.length <= LONGEST_TEXT));

/** An address is read back as texts: a record or a function would return as one. */
const tellable = (params?: object) =>
  Object.fromEntries(Object.entries(withoutTitle(params) ?? {}).filter(isTellable));

const inFront = ({routes, index = routes.length - 1}: InitialState): Route => routes[index];

/** The area's own screen in front; until its navigator mounts, only the parameters can name it. */
function screenInFront({name, state, params}: Route): Route | undefined {
  if (state) return inFront(state);
  const {screen = homeOf(name), params: ownParams} = (params ?? {}) as {
    screen?: string;
    params?: object;
  };
  return screen ? {name: screen, params: ownParams} : undefined;
}

/** Can the address alone bring the screen back? */
function isReopenable(root: Route, {name, params = {}}: Route): boolean {
  const path = nestedPath(root.name, name);
  if (path === undefined) return false;
  const told = tellable(params);
  const inPath = path.split('/').filter(part => part.startsWith(':'));
  const hasLostAll = Object.values(params).some(Boolean) && Object.keys(told).length === 0;
  return !hasLostAll && inPath.every(part => part.slice(1) in told);
}

/**
 * The browser's address for what is in front. A screen that could not be reopened from it has its
 * feature's address, with its name for a note: a reload then shows the feature's first screen.
 */
export const getPathFromState: typeof standardPath = (state, options) => {
  const root = inFront(state as InitialState);
  const screen = screenInFront(root);
  const pathOf = (route: Omit<Route, 'state'>, child?: Route) =>
    standardPath({routes: [{...route, state: child && {routes: [child]}}]}, options);

  if (!screen) return pathOf({name: root.name, params: tellable(root.params)});
  if (!isReopenable(root, screen)) return `${pathOf({name: root.name})}?at=${screen.name}`;
  return pathOf({name: root.name}, {name: screen.name, params: tellable(screen.params)});
};

/** An address without that note. */
export const withoutNote = (path: string): string => path.replace(/\?at=\w+$/, '');
