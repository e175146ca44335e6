import {DrawerActions} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import {useHasBottomTabs} from '@/runtime/remote';
import {useAppNavigator} from '@/shell/navigation';
import {SellerDashboardWebView} from '@/shell/webview';
import {useRoomAtEnd} from '@/ui/layout';

/** What a seller has to do before the shop can open. */
export default function OnboardingPage() {
  const hasBottomTabs = useHasBottomTabs();
  const [{navigation}] = useAppNavigator();

  const openMenu = () => {
    if (hasBottomTabs) navigation.navigate('More', undefined, {pop: true});
    else navigation.dispatch(DrawerActions.openDrawer());
  };

  return (
    <View style={useRoomAtEnd(styles.page)}>
      <SellerDashboardWebView
        section="ONBOARDING"
        failedActionText="Open Menu"
        onFailedAction={openMenu}
      />
    </View>
  );
}

const styles = StyleSheet.create({page: {flex: 1}});
