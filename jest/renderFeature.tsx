import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {render} from '@testing-library/react-native';
import {type ComponentType} from 'react';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {type RootRoute} from '@/routes';
import {navigationRef} from '@/runtime/links';
import {Snackbar, SnackBarProvider, useSnackbar} from '@/ui/overlays';
import {orvantaTheme, ThemeProvider} from '@/ui/theme';

const Stack = createNativeStackNavigator();

const phone = {
  frame: {x: 0, y: 0, width: 390, height: 844},
  insets: {top: 0, right: 0, bottom: 0, left: 0},
};

/**
 * Shows a feature under its root route, as the app does:
 *
 *     renderFeature('Orders', Orders, {screen: 'OrderDetails', params: {orderId: 'OD1'}});
 */
export const renderFeature = (name: RootRoute, Feature: ComponentType, firstParams?: object) =>
  render(
    <SafeAreaProvider initialMetrics={phone}>
      <NavigationContainer ref={navigationRef}>
        <ThemeProvider theme={orvantaTheme}>
          <SnackBarProvider>
            <Stack.Navigator screenOptions={{headerShown: false}}>
              <Stack.Screen name={name} component={Feature} initialParams={firstParams} />
            </Stack.Navigator>
            <Message />
          </SnackBarProvider>
        </ThemeProvider>
      </NavigationContainer>
    </SafeAreaProvider>,
  );

function Message() {
  const [{data, visible}] = useSnackbar();
  return <Snackbar {...data} visible={visible} />;
}
