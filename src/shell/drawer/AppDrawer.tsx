import {type DrawerContentComponentProps, useDrawerStatus} from '@react-navigation/drawer';
import {useEffect, useState} from 'react';
import {Platform, ScrollView, StyleSheet} from 'react-native';
import {onBackButton} from '@/platform/backButton';
import {__DEV__} from '@/runtime/config';
import {useDCSConfig} from '@/runtime/remote';
import {useUserService} from '@/runtime/session';
import {useStore} from '@/runtime/storage';
import {appUpdateStore, getCodePushVersion, getDeviceDetails} from '@/runtime/stores';
import {Column} from '@/ui/layout';
import {Snackbar} from '@/ui/overlays';
import {SafeArea} from '@/ui/page';
import {Text, TextType} from '@/ui/text';
import {orvantaPalette, useTheme} from '@/ui/theme';
import {resetNavigation, useAppNavigator} from '../navigation';
import {DrawerItem} from './DrawerItem';
import {type DrawerMenuItem, drawerItems} from './items';
import {LogoutDialog} from './LogoutDialog';
import {ProfileItem} from './ProfileItem';
import {navigationDrawerTracker, targets} from './targets';
import {UpdateCard} from './UpdateCard';

/** The panel at the side: who is logged in, and every area that the seller can open. */
export function AppDrawer({state, navigation}: DrawerContentComponentProps) {
  const [seller] = useUserService();
  const flags = useDCSConfig();
  const isUpdateAvailable = useStore(appUpdateStore, update => update.isUpdateAvailable);
  const [{theme}] = useTheme();
  const [, {goToProfile, goToDebug}] = useAppNavigator();
  const [isLeaving, setLeaving] = useState(false);
  const activeId = state.routeNames[state.index];
  const isOpen = useDrawerStatus() === 'open';

  useEffect(() => {
    if (!isOpen) return;
    return onBackButton(() => {
      navigation.closeDrawer();
      return true;
    });
  }, [isOpen, navigation]);

  const open = ({id, params}: DrawerMenuItem) => {
    if (id === activeId) return navigation.closeDrawer();
    navigationDrawerTracker.target(targets.DrawerItem, id).click();
    resetNavigation({route: id, params});
  };

  return (
    <SafeArea style={[styles.frame, !isOpen && outOfReach]}>
      <ProfileItem onPress={() => goToProfile()} />
      <Column flex={1} style={{backgroundColor: theme.page.backgroundColor}}>
        {isUpdateAvailable && <UpdateCard />}
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
          {drawerItems(seller, flags).map(item => (
            <DrawerItem
              key={item.id}
              {...item}
              isActive={item.id === activeId}
              onPress={() => open(item)}
            />
          ))}
          <DrawerItem id="Logout" label="Logout" onPress={() => setLeaving(true)} />
          {__DEV__ && <DrawerItem id="Debug" label="Debug" onPress={() => goToDebug()} />}
          <Text type={TextType.CAPTION} style={styles.version}>
            {`v${getDeviceDetails().appVersionName ?? ''}@${getCodePushVersion()}`}
          </Text>
        </ScrollView>
        {isOpen && <Snackbar within="page" />}
      </Column>
      <LogoutDialog visible={isLeaving} onClose={() => setLeaving(false)} />
    </SafeArea>
  );
}

/** A closed panel only stands beside the window: a browser's Tab key would get lost in it. */
const outOfReach = Platform.select({
  web: {visibility: 'hidden', transition: 'visibility 0s 0.3s'} as object,
});

const styles = StyleSheet.create({
  frame: {flex: 1, backgroundColor: orvantaPalette.BLUE_DARK},
  list: {padding: 8},
  version: {padding: 12},
});
