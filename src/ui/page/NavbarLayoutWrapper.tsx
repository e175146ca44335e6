import {NavigationContext} from '@react-navigation/native';
import {useContext} from 'react';
import {useHasBottomTabs} from '@/runtime/remote';
import {HamburgerIcon} from '../icons/HamburgerIcon';
import {useLowerEdge} from '../layout/lowerEdge';
import {NavbarLayout, type NavbarLayoutProps} from './NavbarLayout';

/**
 * The navbar of nearly every screen. In the look with bottom tabs there is no drawer to open: where the
 * tab bar shows no other is needed, and elsewhere the bar leads back.
 */
export function NavbarLayoutWrapper(props: NavbarLayoutProps) {
  const hasBottomTabs = useHasBottomTabs();
  const hasTabBar = useLowerEdge() === 'tabBar';
  const navigation = useContext(NavigationContext);
  const {BackIcon, onBackPress} = props;

  const opensDrawer = BackIcon === HamburgerIcon;
  if (!hasBottomTabs || !navigation || (BackIcon && !opensDrawer))
    return <NavbarLayout {...props} />;
  if (hasTabBar) return null;
  if (onBackPress && !opensDrawer) return <NavbarLayout {...props} />;
  return navigation.canGoBack() ? (
    <NavbarLayout {...props} BackIcon={undefined} onBackPress={() => navigation.goBack()} />
  ) : null;
}
