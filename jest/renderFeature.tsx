import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {act, render} from '@testing-library/react-native';
import {type ComponentType} from 'react';
import {tabScreens} from '@/root/screens';
import {type RootParams, type RootRoute} from '@/routes';
import {navigationRef} from '@/runtime/links';
import {HelperViews} from '@/ui/overlays';
import {orvantaTheme, ThemeProvider} from '@/ui/theme';
import {Phone} from './Phone';

const Stack = createNativeStackNavigator();

/**
 * Shows a piece of the app in the place of a root route, with all that stands around it. Of the other
 * root routes only those are there that `leadsTo` names.
 */
export const renderFeature = (
  name: RootRoute,
  Feature: ComponentType,
  firstParams?: object,
  leadsTo: RootRoute[] = [],
) =>
  render(
    <Phone>
      <NavigationContainer ref={navigationRef}>
        <ThemeProvider theme={orvantaTheme}>
          <Stack.Navigator screenOptions={{headerShown: false}}>
            <Stack.Screen name={name} component={Feature} initialParams={firstParams} />
            {leadsTo.map(other => (
              <Stack.Screen key={other} name={other} component={tabScreens[other]} />
            ))}
          </Stack.Navigator>
          <HelperViews />
        </ThemeProvider>
      </NavigationContainer>
    </Phone>,
  );

/**
 * Opens a route as the app does, its screens' code included:
 *
 *     await openRoute('Orders', {screen: 'OrderDetails', params: {shipmentID: 'S1'}});
 */
export async function openRoute<Name extends RootRoute>(
  name: Name,
  params?: RootParams[Name],
  leadsTo?: RootRoute[],
) {
  const app = renderFeature(name, tabScreens[name], params, leadsTo);
  await act(async () => {});
  return app;
}
