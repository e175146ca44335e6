import {useIsFocused} from '@react-navigation/native';
import {type ReactNode, useEffect, useState} from 'react';
import {
  type ColorValue,
  KeyboardAvoidingView,
  type StatusBarStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import {useTheme} from '../theme/ThemeProvider';
import type {Theme} from '../theme/themes';
import {FocusAwareStatusBar} from './FocusAwareStatusBar';
import {PageBody} from './PageBody';
import {PlaceOverPage} from './OverPage';
import {PageFooter} from './PageFooter';
import {PageNavbar, PageNavbarIcon, PageNavbarTitle} from './PageNavbar';
import {PageScroll} from './PageScroll';
import {SafeArea} from './SafeArea';
import {isDark, PageEdge} from './stripColour';

interface PageProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  showSafeArea?: boolean;
  enableKeyboardAvoidView?: boolean;
  /** Holds while the page is in front. */
  statusBarStyle?: {barStyle?: StatusBarStyle; barBackgroundColor?: string};
}

/** What every screen is drawn in. */
function PageScaffold({
  children,
  style,
  showSafeArea,
  enableKeyboardAvoidView = true,
  statusBarStyle = {},
}: PageProps) {
  const isFocused = useIsFocused();
  const [{theme, style: themed}, {changeTheme}] = useTheme(themedStyles);
  const [edgeColour, setEdgeColour] = useState<ColorValue>();
  const stripColour =
    statusBarStyle.barBackgroundColor ??
    edgeColour ??
    StyleSheet.flatten(style)?.backgroundColor ??
    theme.page.backgroundColor;

  useEffect(() => {
    if (isFocused) changeTheme('ORVANTA');
  }, [isFocused, theme.themeId, changeTheme]);

  return (
    <SafeArea
      showSafeArea={showSafeArea}
      // The status bar itself has no colour: the frame shows through it.
      style={[styles.frame, {backgroundColor: stripColour}]}>
      <KeyboardAvoidingView
        behavior="padding"
        enabled={isFocused && enableKeyboardAvoidView}
        style={themed.page}>
        <FocusAwareStatusBar
          animated
          barStyle={
            statusBarStyle.barStyle ?? (isDark(stripColour) ? 'light-content' : 'dark-content')
          }
        />
        <View style={[themed.page, style]}>
          <PageEdge value={setEdgeColour}>
            <PlaceOverPage>{children}</PlaceOverPage>
          </PageEdge>
        </View>
      </KeyboardAvoidingView>
    </SafeArea>
  );
}

export const Page = Object.assign(PageScaffold, {
  displayName: 'Page',
  Body: PageBody,
  Scroll: PageScroll,
  Footer: PageFooter,
  Navbar: PageNavbar,
  NavbarIcon: PageNavbarIcon,
  NavbarTitle: PageNavbarTitle,
});

const styles = StyleSheet.create({frame: {flex: 1}});

const themedStyles = ({page}: Theme) =>
  StyleSheet.create({page: {flex: 1, backgroundColor: page.backgroundColor}});
