import {rootRows} from '@/routes';
import {getIconComponent} from './icons';
import {type ServerTab} from './requests.types';

/** A tab with its drawing. Its name is that of the root route that it opens. */
export const tabOf = ({icon, ...tab}: ServerTab) => ({...tab, icon: getIconComponent(icon ?? '')});

export type BottomNavTab = ReturnType<typeof tabOf>;

/** Shown until the server names the tabs, and where it names none. */
export const bottomList: BottomNavTab[] = rootRows.flatMap(({name, tab}) =>
  tab
    ? tabOf({
        ...tab,
        name,
        trackingData: {
          name: tab.label.toLowerCase(),
          events: ['click'],
          additionalProperties: null,
        },
      })
    : [],
);

/** Is it one of the main areas? They show the bar, whatever tabs the server names. */
export const isMainArea = (routeName: string) =>
  rootRows.some(({name, tab}) => name === routeName && tab);
