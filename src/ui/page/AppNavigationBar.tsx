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
  if (hasBottomTabs) return <NavbarLayoutWrapper title={title} />;
  return <BarWithDrawer title={title} onBackPress={onBackPress} />;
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
      BackIcon={onBackPress ? ChevronLeft : HamburgerIcon}
      onBackPress={onBackPress ?? (() => navigation.dispatch(DrawerActions.openDrawer()))}
      showHelpCenter={!isHyperlocalSeller}
      Actions={isHyperlocalSeller ? [] : [inbox]}
    />
  );
}

const styles = StyleSheet.create({
  notifications: {marginRight: 12},
});
