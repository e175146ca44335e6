import {type ParamListBase, type PathConfigMap} from '@react-navigation/native';
import {type AnyArea, firstScreenOf, rootRows} from '@/routes';
import {homeRoute, type Visitor} from './homeRoute';

/** Paths of an area's screens; its first one lies beneath the others. */
const linksInto = (area: AnyArea) => ({
  path: area.path ?? '',
  initialRouteName: firstScreenOf(area),
  screens: Object.fromEntries(
    Object.entries(area.screens).flatMap(([name, {path}]) =>
      path === undefined ? [] : [[name, path]],
    ),
  ) as Record<string, string>,
});

const areas = new Map(
  rootRows.flatMap(({name, area}) =>
    area?.path === undefined ? [] : [[name, linksInto(area)] as const],
  ),
);

const screens = Object.fromEntries([
  ...areas,
  ...rootRows.flatMap(({name, link}) => (link === undefined ? [] : [[name, link] as const])),
]) as PathConfigMap<ParamListBase>;

/** Which path opens which screen, and the route that lies beneath it. */
export const linkConfig = (visitor: Visitor) => ({
  initialRouteName: homeRoute(visitor),
  screens,
});

/** The screen that an area opens with; nothing for a route of one screen. */
export const homeOf = (route: string): string | undefined => areas.get(route)?.initialRouteName;

/** Whether a link to an area's screen, with these parameters, brings no other along. */
export function opensAlone(route: string, screen: string, params: object = {}): boolean {
  const when = rootRows.find(({name}) => name === route)?.area?.screens[screen]?.opensAlone;
  return when === true || (when !== undefined && when in params);
}

/** Path of an area's screen below the area's own; nothing for one that no link opens. */
export const nestedPath = (route: string, screen: string): string | undefined =>
  areas.get(route)?.screens[screen];
