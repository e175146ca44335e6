import {createDrawerNavigator} from '@react-navigation/drawer';
import {homeRoute} from '@/runtime/links';
import {useUserService} from '@/runtime/session';
import {AppDrawer} from '@/shell/drawer/AppDrawer';
import {ScreenNet} from '@/shell/screens';
import {SafeAreaColorProvider} from '@/ui/page';
import {drawerRoutes} from './registeredRoutes';
import {drawerScreens} from './screens';
import {useMandatoryUpdate} from './useMandatoryUpdate';
import {useWayHome} from './useWayHome';
import {useWayIn} from './useWayIn';

const Drawer = createDrawerNavigator();

/** All areas beside each other, opened from a panel at the side. */
export default function DrawerApp() {
  const [seller] = useUserService();
  const isUpdateMandatory = useMandatoryUpdate();
  const home = homeRoute(seller);
  useWayHome(home);
  useWayIn(seller.isLoggedIn);
  return (
    <SafeAreaColorProvider>
      <Drawer.Navigator
        backBehavior="history"
        drawerContent={props => <AppDrawer {...props} />}
        initialRouteName={isUpdateMandatory ? 'AppUpdate' : home}
        screenLayout={({children}) => <ScreenNet>{children}</ScreenNet>}
        screenOptions={{headerShown: false, swipeEnabled: false}}>
        {drawerRoutes({...seller, isUpdateMandatory}).map(({name, title}) => (
          <Drawer.Screen key={name} name={name} component={drawerScreens[name]} options={{title}} />
        ))}
      </Drawer.Navigator>
    </SafeAreaColorProvider>
  );
}
