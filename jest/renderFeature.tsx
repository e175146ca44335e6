import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {render} from '@testing-library/react-native';
import {type ComponentType} from 'react';
import {type RootRoute} from '@/routes';
import {GraphQLClientProvider} from '@/runtime/graphql';
import {navigationRef} from '@/runtime/links';
import {HelperViews} from '@/ui/overlays';
import {orvantaTheme, ThemeProvider} from '@/ui/theme';
import {Phone} from './Phone';

const Stack = createNativeStackNavigator();

/**
 * Shows a feature under its root route, as the app does:
 *
 *     renderFeature('Orders', Orders, {screen: 'OrderDetails', params: {orderId: 'OD1'}});
 */
export const renderFeature = (name: RootRoute, Feature: ComponentType, firstParams?: object) =>
  render(
    <Phone>
      <NavigationContainer ref={navigationRef}>
        <ThemeProvider theme={orvantaTheme}>
          <GraphQLClientProvider>
            <Stack.Navigator screenOptions={{headerShown: false}}>
              <Stack.Screen name={name} component={Feature} initialParams={firstParams} />
            </Stack.Navigator>
          </GraphQLClientProvider>
          <HelperViews />
        </ThemeProvider>
      </NavigationContainer>
    </Phone>,
  );
