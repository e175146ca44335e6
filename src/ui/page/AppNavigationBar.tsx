import {
  DrawerActions,
  type NavigationProp,
  type ParamListBase,
  useNavigation,
} from '@react-navigation/native';
import {StyleSheet} from 'react-native';
import {useHasBottomTabs} from '@/runtime/remote';
import {useUserService} from '@/runtime/session';
import {ChevronLeft, NotificationIcon} from '../icons/glyphs';
import {HamburgerIcon} from '../icons/HamburgerIcon';
import {useLowerEdge} from '../layout/lowerEdge';
import {Row} from '../layout/Row';
import {CustomBackButton} from './CustomBackButton';
import {NavbarLayoutWrapper} from './NavbarLayoutWrapper';

interface AppNavigationBarProps {
  title?: string;
  /** Goes back inside the screen, where it holds a page of its own. */
  onBackPress?: () => void;
}

/** The bar of screens that stand for a whole area. */
export function AppNavigationBar({
  title = 'Orvanta Stallwick',
  onBackPress,
}: AppNavigationBarProps) {
  const hasBottomTabs = useHasBottomTabs();
  const Bar = hasBottomTabs ? BarAboveTabs : BarWithDrawer;
  return <Bar title={title} onBackPress={onBackPress} />;
}

/** Where the tab bar shows, it leads on; elsewhere there has to be a way back. */
function BarAboveTabs({title}: AppNavigationBarProps) {
  const navigation = useNavigation();
  const hasTabBar = useLowerEdge() === 'tabBar';
  if (hasTabBar || !navigation.canGoBack()) return null;
  return (
    <NavbarLayoutWrapper
      title={title}
      BackIcon={SpacedBackButton}
      onBackPress={() => navigation.goBack()}
    />
  );
}

function BarWithDrawer({title, onBackPress}: AppNavigationBarProps) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  // Sellers who deliver in the neighbourhood have neither help center nor inbox.
  const [{isHyperlocalSeller}] = useUserService();
  const inbox = {
    Component: (
      <NotificationIcon
        accessibilityLabel="Notification-Icon"
        touchableStyle={styles.notifications}
        onPress={() =>
          navigation.navigate(
            'Notifications',
            {screen: 'NotificationsHome', pop: true},
            {pop: true},
          )
        }
      />
    ),
  };
  return (
    <NavbarLayoutWrapper
      title={title}
      BackIcon={onBackPress ? WideChevron : HamburgerIcon}
      onBackPress={onBackPress ?? (() => navigation.dispatch(DrawerActions.openDrawer()))}
      showHelpCenter={!isHyperlocalSeller}
      Actions={isHyperlocalSeller ? [] : [inbox]}
    />
  );
}

const SpacedBackButton = () => (
  <Row style={styles.spacedBackButton}>
    <CustomBackButton />
  </Row>
);

const WideChevron = () => (
  <Row style={styles.wideChevron}>
    <ChevronLeft />
  </Row>
);

const styles = StyleSheet.create({
  notifications: {marginRight: 12},
  spacedBackButton: {marginHorizontal: 8},
  wideChevron: {width: 36},
});
