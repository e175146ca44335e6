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
import type {Edge} from 'react-native-safe-area-context';
import {useTheme} from '../theme/ThemeProvider';
import type {Theme, ThemeId} from '../theme/themes';
import {FocusAwareStatusBar} from './FocusAwareStatusBar';
import {PageBody} from './PageBody';
import {PlaceOverPage} from './OverPage';
import {PageContext, unmeasuredPage} from './PageContext';
import {PageFooter} from './PageFooter';
import {PageNavbar, PageNavbarIcon, PageNavbarTitle} from './PageNavbar';
import {PageScroll} from './PageScroll';
import {SafeArea} from './SafeArea';
import {isDark, PageEdge} from './stripColour';

interface PageProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  safeAreaStyle?: StyleProp<ViewStyle>;
  showSafeArea?: boolean;
  /** The theme that the app takes on while this page is in front. */
  themeId?: ThemeId;
  edges?: readonly Edge[];
  enableKeyboardAvoidView?: boolean;
  /** The phone's status bar while the page is in front. */
  statusBarStyle?: {barStyle?: StatusBarStyle; barBackgroundColor?: string};
}

/** What every screen is drawn in. */
function PageScaffold({
  children,
  style,
  safeAreaStyle,
  showSafeArea = true,
  themeId = 'ORVANTA',
  edges,
  enableKeyboardAvoidView = true,
  statusBarStyle = {},
}: PageProps) {
  const isFocused = useIsFocused();
  const [{theme, style: themed}, {changeTheme}] = useTheme(themedStyles);
  const [page, setPage] = useState(unmeasuredPage);
  const [edgeColour, setEdgeColour] = useState<ColorValue>();
  const stripColour =
    statusBarStyle.barBackgroundColor ??
    edgeColour ??
    StyleSheet.flatten(style)?.backgroundColor ??
    theme.page.backgroundColor;

  useEffect(() => {
    if (isFocused) changeTheme(themeId);
  }, [isFocused, themeId, theme.themeId, changeTheme]);

  return (
    <PageContext value={page}>
      <SafeArea
        showSafeArea={showSafeArea}
        edges={edges}
        style={[
          styles.frame,
          // The status bar itself has no colour: the frame shows through it.
          {backgroundColor: stripColour},
          safeAreaStyle,
        ]}>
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
          <View
            style={[themed.page, style]}
            onLayout={({nativeEvent: {layout}}) =>
              setPage(measured => ({...measured, loading: false, layout}))
            }>
            <PageEdge value={setEdgeColour}>
              <PlaceOverPage>{children}</PlaceOverPage>
            </PageEdge>
          </View>
        </KeyboardAvoidingView>
      </SafeArea>
    </PageContext>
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
