import {type ParamListBase, type PathConfigMap} from '@react-navigation/native';
import {rootRoutes, type RootRouteRow} from '@/routes';
import {homeRoute, type Visitor} from './homeRoute';

const rows: readonly RootRouteRow[] = rootRoutes;
const links = new Map(rows.flatMap(({name, link}) => (link ? [[name, link] as const] : [])));
const screens = Object.fromEntries(links) as PathConfigMap<ParamListBase>;

/** Which path opens which screen, and the route that lies beneath it. */
export const linkConfig = (visitor: Visitor) => ({
  initialRouteName: homeRoute(visitor),
  screens,
});

/** Path of a feature's own screen below the feature's path; nothing for one that no link opens. */
export function nestedPath(route: string, screen: string): string | undefined {
  const link = links.get(route);
  return typeof link === 'object' ? link.screens[screen] : undefined;
}
