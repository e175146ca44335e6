import {rootRoutes, type RootRouteRow} from '@/routes';
import {getIconComponent, type TabIcon} from './icons';
import {type ServerTab} from './requests.types';

export interface BottomNavTab {
  /** The root route that the tab opens. */
  name: string;
  label: string;
  icon: TabIcon;
  trackingData?: {
    name: string;
    events: string[] | null;
    additionalProperties?: object | null;
  } | null;
}

export const tabOf = ({icon, ...tab}: ServerTab): BottomNavTab => ({
  ...tab,
  icon: getIconComponent(icon ?? ''),
});

const rows: readonly RootRouteRow[] = rootRoutes;

/** Shown until the server names the tabs, and where it names none. */
export const bottomList: BottomNavTab[] = rows.flatMap(({name, tab}) =>
  tab
    ? {
        name,
        label: tab.label,
        icon: getIconComponent(tab.icon),
        trackingData: {name: tab.label.toLowerCase(), events: ['click']},
      }
    : [],
);

/** Is it one of the main areas? They show the bar, whatever tabs the server names. */
export const isMainArea = (routeName: string) =>
  rows.some(({name, tab}) => name === routeName && tab);
