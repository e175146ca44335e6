import {getIconComponent, type TabIcon} from './icons';
import {type ServerTab} from './requests.types';

export interface BottomNavTab {
  /** The root route that the tab opens. */
  name: string;
  label: string;
  icon: TabIcon;
  trackingData?: {name: string; events: string[]; additionalProperties?: object | null};
}

export const tabOf = ({icon, trackingData, ...tab}: ServerTab): BottomNavTab => ({
  ...tab,
  icon: getIconComponent(icon ?? ''),
  trackingData: trackingData ?? undefined,
});

const builtIn = (name: string, label: string, icon: string): BottomNavTab => ({
  name,
  label,
  icon: getIconComponent(icon),
  trackingData: {name: label.toLowerCase(), events: ['click']},
});

/** Shown until the server names the tabs, and where it names none. */
export const bottomList: BottomNavTab[] = [
  builtIn('Homepage', 'Home', 'HomeIcon'),
  builtIn('Orders', 'Orders', 'OrdersIcon'),
  builtIn('GrowthApp', 'Growth', 'GrowthIcon'),
  builtIn('Listings', 'Listings', 'ListingsIcon'),
  builtIn('More', 'More', 'MoreIcon'),
];

/** The root routes that show the bar, whatever tabs the server names. */
export const bottomBarRouteNames = ['Homepage', 'Orders', 'GrowthApp', 'Listings', 'More'];
