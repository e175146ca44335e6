import {type NavigationProp, type ParamListBase, useNavigation} from '@react-navigation/native';
import {type ComponentType, Fragment, type ReactElement, useContext, useState} from 'react';
import {type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle} from 'react-native';
import {useHasBottomTabs} from '@/runtime/remote';
import {useReturn} from '@/runtime/renewal';
import {HelpCenterIcon, MoreVerticalIcon} from '../icons/glyphs';
import {HamburgerIcon} from '../icons/HamburgerIcon';
import {Row} from '../layout/Row';
import {AnchoredMenu} from '../overlays/AnchoredMenu';
import {orvantaPalette} from '../theme/palette';
import {goBackOrOpenDrawer, useBackIcon} from './backNavigation';
import {NavbarFrame} from './NavbarFrame';
import {PageNavbar, PageNavbarIcon, PageNavbarTitle} from './PageNavbar';

interface NavbarAction {
  /** Drawn in the bar, with a press of its own. */
  Component?: ReactElement | (() => ReactElement);
  /** How the menu calls the action, when the bar has no room for it. */
  overflowTitle?: string;
  /** A press on the action's menu item. */
  onPress?: () => void;
}

export interface NavbarLayoutProps {
  /** The look's own when not given. */
  BackIcon?: ComponentType;
  /** Under `handleDrawerBehaviour` a falsy result keeps the seller on the screen. */
  onBackPress?: () => unknown;
  title?: string;
  /** The title is an id, which the seller may want to copy. */
  titleSelectable?: boolean;
  Actions?: readonly NavbarAction[];
  maxActionsVisible?: number;
  /** "form" darkens the bar in the drawer's look. */
  variant?: 'page' | 'form';
  style?: StyleProp<ViewStyle>;
  /** Back leads out of the screen, and from the first one to the drawer. */
  handleDrawerBehaviour?: boolean;
  showHelpCenter?: boolean;
}

export function NavbarLayout({
  BackIcon,
  onBackPress,
  title = '',
  titleSelectable,
  Actions = [],
  maxActionsVisible = 2,
  variant = 'page',
  style,
  handleDrawerBehaviour = false,
  showHelpCenter = false,
}: NavbarLayoutProps) {
  const hasBottomTabs = useHasBottomTabs();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const inFrame = useContext(NavbarFrame);
  const {fontScale} = useWindowDimensions();
  const usualIcon = useBackIcon();
  // Decided while the screen is in front: it keeps its icon when others are opened above it.
  const [isFirstScreen, setFirstScreen] = useState(() => !navigation.canGoBack());
  useReturn(() => setFirstScreen(!navigation.canGoBack()));

  const opensDrawer = handleDrawerBehaviour && isFirstScreen && !hasBottomTabs;
  const hasBack = hasBottomTabs || handleDrawerBehaviour || onBackPress;
  const ShownIcon = BackIcon ?? (opensDrawer ? HamburgerIcon : hasBack && usualIcon);

  const goBack = async () => {
    if (!handleDrawerBehaviour) onBackPress?.();
    else if (!onBackPress || (await onBackPress())) goBackOrOpenDrawer(navigation);
  };

  const inBar = Actions.slice(0, maxActionsVisible);
  const inMenu = Actions.slice(maxActionsVisible);
  return inFrame(
    <PageNavbar style={[variant === 'form' && !hasBottomTabs && styles.form, style]}>
      <Row justify="flex-start" flex={1}>
        {ShownIcon ? (
          <PageNavbarIcon
            accessibilityLabel="Back-Icon"
            Icon={ShownIcon}
            style={!hasBottomTabs && styles.back}
            onPress={goBack}
          />
        ) : (
          <View style={styles.spacer} />
        )}
        <PageNavbarTitle
          adjustsFontSizeToFit={fontScale > 1}
          numberOfLines={1}
          ellipsizeMode="tail"
          selectable={titleSelectable}
          selectionColor="lightblue"
          style={styles.title}>
          {title}
        </PageNavbarTitle>
      </Row>
      <Row justify="flex-end">
        {showHelpCenter && (
          <PageNavbarIcon
            accessibilityLabel="Help"
            Icon={HelpCenterIcon}
            onPress={() => navigation.navigate('Support', undefined, {pop: true})}
          />
        )}
        {inBar.map(({Component}, position) => (
          <Fragment key={position}>
            {typeof Component === 'function' ? Component() : Component}
          </Fragment>
        ))}
        {inMenu.length > 0 && (
          <AnchoredMenu
            items={inMenu.map(({overflowTitle = '', onPress}) => ({
              label: overflowTitle,
              onPress,
            }))}
            onSelect={({onPress}) => onPress?.()}
            renderButton={open => (
              <PageNavbarIcon
                accessibilityLabel="More options"
                Icon={MoreVerticalIcon}
                onPress={open}
              />
            )}
          />
        )}
      </Row>
    </PageNavbar>,
  );
}

const styles = StyleSheet.create({
  form: {backgroundColor: orvantaPalette.BLACK_DARK},
  spacer: {width: 12},
  /** As wide as the way to the drawer, so that all titles begin at one line. */
  back: {minWidth: 60, alignItems: 'flex-start'},
  title: {flex: 1, fontWeight: '600'},
});
