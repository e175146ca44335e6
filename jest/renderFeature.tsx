import {CommonActions, NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {act, render} from '@testing-library/react-native';
import {type ComponentType} from 'react';
import {tabScreens} from '@/root/screens';
import {type RootParams, type RootRoute} from '@/routes';
import {navigationRef} from '@/runtime/links';
import {withSlips} from '@/shell/navigation';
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

/** Parameters as `useAppNavigator` hands them over: routes carry plain data. */
const handedOver = <Params extends {params?: object} | undefined>(given: Params): Params =>
  given?.params ? {...given, params: withSlips(given.params)} : given;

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
  const app = renderFeature(name, tabScreens[name], handedOver(params), leadsTo);
  await act(async () => {});
  return app;
}

/** Leads on from the screen in front to another one. */
export const goTo = <Name extends RootRoute>(name: Name, params?: RootParams[Name]) =>
  act(async () =>
    navigationRef.dispatch(CommonActions.navigate(name, handedOver(params), {pop: true})),
  );
