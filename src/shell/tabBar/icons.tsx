/*
 * Draws the icons of the tab bar from path data and finds them by name. tabIcon makes a component
 * out of one or two paths, and the finished components stand in a table that getIconComponent
 * reads, which is how a name in a tab's data becomes a drawing.
 */
import Svg, {Path, type SvgProps} from 'react-native-svg';

interface TabIconProps extends SvgProps {
  isActive?: boolean;
}

/** `active` is drawn in place of `path` while the tab is open. */
const tabIcon = (name: string, path: string, active = path) => {
  // Only a resting icon takes the `color` it is given; an active one has its fixed blue. `rest` is
  // spread last, so a caller can replace the size.
  const TabIcon = ({isActive = false, color = '#808080', ...rest}: TabIconProps) => (
    <Svg width={20} height={20} viewBox="0 0 20 20" {...rest}>
      <Path d={isActive ? active : path} fill={isActive ? '#2A55E5' : color} fillRule="evenodd" />
    </Svg>
  );
  TabIcon.displayName = name;
  return TabIcon;
};

export const HomeIcon = tabIcon(
  'HomeIcon',
  'M10 1.8 1.5 9h2.2v8.7h5V12h2.6v5.7h5V9h2.2L10 1.8ZM10 4l4.8 4v8.2h-2v-5.7H7.2v5.7h-2V8L10 4Z',
  'M10 1.8 1.5 9h2.2v8.7h5V12h2.6v5.7h5V9h2.2L10 1.8Z',
);

export const OrdersIcon = tabIcon(
  'OrdersIcon',
  'M10 1.5 2.2 5.7v8.6L10 18.5l7.8-4.2V5.7L10 1.5Zm0 1.7 5.3 2.9L10 9 4.7 6.1 10 3.2ZM3.7 7.3l5.55 3v6.1l-5.55-3V7.3Zm7.05 9.1v-6.1l5.55-3v6.1l-5.55 3Z',
  'M10 1.5 2.6 5.5 10 9.5l7.4-4L10 1.5ZM2.2 6.7v7.6l7.1 3.8v-7.6L2.2 6.7Zm15.6 0-7.1 3.8v7.6l7.1-3.8V6.7Z',
);

/**
 * Without a second path the shape is the same in both states, and only the colour tells them
 * apart.
 */
export const ListingsIcon = tabIcon(
  'ListingsIcon',
  'M2.5 4h2v2h-2V4Zm4 .2h11v1.6h-11V4.2ZM2.5 9h2v2h-2V9Zm4 .2h11v1.6h-11V9.2ZM2.5 14h2v2h-2v-2Zm4 .2h11v1.6h-11v-1.6Z',
);

export const GrowthIcon = tabIcon(
  'GrowthIcon',
  'M2.5 13h3v5h-3v-5Zm6-3h3v8h-3v-8Zm6-3h3v11h-3V7ZM2.3 9.9 1.5 8.7l5.9-4 3 1.7 4.3-3.2-1.3-.5 4.1-.9-.5 4.1-1-1-5.5 4.1-3-1.7-5.2 3.6Z',
);

export const MoreIcon = tabIcon(
  'MoreIcon',
  'M4 8.2a1.8 1.8 0 1 1 0 3.6 1.8 1.8 0 0 1 0-3.6Zm6 0a1.8 1.8 0 1 1 0 3.6 1.8 1.8 0 0 1 0-3.6Zm6 0a1.8 1.8 0 1 1 0 3.6 1.8 1.8 0 0 1 0-3.6Z',
);

export type TabIcon = typeof HomeIcon;

const icons: Record<string, TabIcon | undefined> = {
  HomeIcon,
  OrdersIcon,
  GrowthIcon,
  ListingsIcon,
  MoreIcon,
};

/**
 * A name that the table lacks gets MoreIcon instead of leaving the tab without a drawing.
 */
export const getIconComponent = (name: string): TabIcon => icons[name] ?? MoreIcon;
