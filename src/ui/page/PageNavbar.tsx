import type {ComponentType, ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {useHasBottomTabs} from '@/runtime/remote';
import {tabsGrey} from '../icons/createIcon';
import {Row} from '../layout/Row';
import {WithPress} from '../layout/WithPress';
import {Text, type TextProps} from '../text/Text';
import {OvColors} from '../theme/colours';
import {Dimens} from '../theme/dimensions';
import {frameColour} from './frameColour';
import {useStripColour} from './stripColour';

export const NavbarHeight = 48;

interface PageNavbarProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  /** An empty bar. */
  loading?: boolean;
  noPadding?: boolean;
}

export function PageNavbar({style, children, loading, noPadding}: PageNavbarProps) {
  const look = {backgroundColor: frameColour(useHasBottomTabs())};
  useStripColour(StyleSheet.flatten([look, style]).backgroundColor);
  return (
    <Row
      justify="space-between"
      align="center"
      style={[styles.navbar, look, noPadding && styles.noPadding, style]}>
      {!loading && children}
    </Row>
  );
}
PageNavbar.displayName = 'Page.Navbar';

interface NavbarSlotProps {
  Icon: ComponentType<{color?: string; size?: number}>;
  /** Without it one that is seen on the bar. */
  color?: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

function NavbarSlot({Icon, color, style, ...iconProps}: NavbarSlotProps) {
  const hasBottomTabs = useHasBottomTabs();
  return (
    <View style={[styles.icon, style]}>
      <Icon color={color ?? (hasBottomTabs ? tabsGrey : OvColors.White)} {...iconProps} />
    </View>
  );
}
NavbarSlot.displayName = 'Page.NavbarIcon';

export const PageNavbarIcon = WithPress(NavbarSlot);

export function PageNavbarTitle({style, ...rest}: TextProps) {
  const hasBottomTabs = useHasBottomTabs();
  return (
    <Text
      accessibilityRole="header"
      {...rest}
      style={[hasBottomTabs ? styles.titleAboveTabs : styles.titleInDrawerLook, style]}
    />
  );
}
PageNavbarTitle.displayName = 'Page.NavbarTitle';

const styles = StyleSheet.create({
  navbar: {minHeight: NavbarHeight, paddingHorizontal: 12, elevation: 0},
  noPadding: {paddingHorizontal: 0},
  icon: {
    height: NavbarHeight,
    padding: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'transparent',
  },
  titleAboveTabs: {color: OvColors.GreyText, fontSize: 16, lineHeight: 20, fontWeight: '600'},
  titleInDrawerLook: {color: OvColors.White, fontSize: Dimens.Keyline16, fontWeight: '500'},
});
