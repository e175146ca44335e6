import {DrawerActions} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import {useHasBottomTabs} from '@/runtime/remote';
import {useAppNavigator} from '@/shell/navigation';
import {SellerDashboardWebView} from '@/shell/webview';
import {TAB_BAR_HEIGHT} from '@/ui/page';
import {useReturn} from './useReturn';

/** What a seller has to do before the shop can open. `onReturn` finds out whether it is done. */
export function OnboardingPage({onReturn}: {onReturn: () => void}) {
  const hasBottomTabs = useHasBottomTabs();
  const [{navigation}] = useAppNavigator();
  useReturn(onReturn);

  const openMenu = () => {
    if (hasBottomTabs) navigation.navigate('More', undefined, {pop: true});
    else navigation.dispatch(DrawerActions.openDrawer());
  };

  return (
    <View style={[styles.page, hasBottomTabs && styles.aboveTabs]}>
      <SellerDashboardWebView
        section="ONBOARDING"
        failedActionText="Open Menu"
        onFailedAction={openMenu}
      />
    </View>
  );
}

const styles = StyleSheet.create({page: {flex: 1}, aboveTabs: {paddingBottom: TAB_BAR_HEIGHT}});
