import {NavigationRouteContext} from '@react-navigation/native';
import {useContext} from 'react';
import {useHasBottomTabs} from '@/runtime/remote';
import {HamburgerIcon} from '../icons/HamburgerIcon';
import {isMainTabScreen} from './bottomTabs';
import {NavbarLayout, type NavbarLayoutProps} from './NavbarLayout';

/**
 * The navbar of nearly every screen. With bottom tabs it only shows where it leads somewhere: on the
 * main screens when they bring a back icon of their own, elsewhere with any way back.
 */
export function NavbarLayoutWrapper(props: NavbarLayoutProps) {
  const hasBottomTabs = useHasBottomTabs();
  const route = useContext(NavigationRouteContext);
  const {BackIcon, onBackPress} = props;

  const leadsBack =
    route && isMainTabScreen(route.name)
      ? BackIcon && BackIcon !== HamburgerIcon
      : BackIcon || onBackPress;
  return hasBottomTabs && route && !leadsBack ? null : <NavbarLayout {...props} />;
}
