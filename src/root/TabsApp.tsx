import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {StatusBar} from 'react-native';
import {useUserService} from '@/runtime/session';
import {LazyPiece, ScreenNet} from '@/shell/screens';
import {SafeAreaColorProvider} from '@/ui/page';
import {OvColors} from '@/ui/theme';
import {tabRoutes} from './registeredRoutes';
import {tabScreens} from './screens';
import {useMandatoryUpdate} from './useMandatoryUpdate';
import {useWayHome} from './useWayHome';
import {useWayIn} from './useWayIn';

const Stack = createNativeStackNavigator();

const loadBottomTabs = () => import('@/shell/tabBar/BottomTabs');

/** All areas in one stack, with the main ones in a bar below. */
export function TabsApp() {
  const [{isLoggedIn, isSmartOrdersSeller}] = useUserService();
  const isUpdateMandatory = useMandatoryUpdate();
  const firstRoute = isLoggedIn ? 'Homepage' : 'Login';
  useWayHome(firstRoute);
  useWayIn(isLoggedIn);
  return (
    <SafeAreaColorProvider>
      <StatusBar backgroundColor={OvColors.Gray} barStyle="light-content" />
      <Stack.Navigator
        initialRouteName={isUpdateMandatory ? 'AppUpdate' : firstRoute}
        screenLayout={({children}) => <ScreenNet>{children}</ScreenNet>}
        screenOptions={{headerShown: false}}>
        {tabRoutes({isLoggedIn, isSmartOrdersSeller, isUpdateMandatory}).map(({name, title}) => (
          <Stack.Screen key={name} name={name} component={tabScreens[name]} options={{title}} />
        ))}
      </Stack.Navigator>
      {isLoggedIn && <LazyPiece load={loadBottomTabs} />}
    </SafeAreaColorProvider>
  );
}
