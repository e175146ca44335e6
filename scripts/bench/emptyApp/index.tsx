import {ApolloClient, ApolloLink, InMemoryCache} from '@apollo/client';
import {ApolloProvider} from '@apollo/client/react';
import {createDrawerNavigator} from '@react-navigation/drawer';
import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import axios from 'axios';
import {registerRootComponent} from 'expo';
import {lazy, Suspense} from 'react';
import {Pressable, Text, TextInput, View} from 'react-native';
import {GestureHandlerRootView} from 'react-native-gesture-handler';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import Svg, {Circle} from 'react-native-svg';
import {create} from 'zustand';

const Stack = createNativeStackNavigator();
const Drawer = createDrawerNavigator();
const client = new ApolloClient({cache: new InMemoryCache(), link: ApolloLink.empty()});
const useName = create(() => ({name: ''}));

function Screen() {
  const {name} = useName();
  return (
    <View>
      <Svg width={20} height={20}>
        <Circle cx={10} cy={10} r={10} />
      </Svg>
      <TextInput value={name} onChangeText={text => useName.setState({name: text})} />
      <Pressable role="button" onPress={() => axios.get(name)}>
        <Text>NEXT</Text>
      </Pressable>
    </View>
  );
}

const WithDrawer = () => (
  <Drawer.Navigator>
    <Drawer.Screen name="Screen" component={Screen} />
  </Drawer.Navigator>
);

/** What the login screen needs at the least: the app's libraries, a field and a button. */
const EmptyApp = () => (
  <SafeAreaProvider>
    <GestureHandlerRootView>
      <NavigationContainer>
        <ApolloProvider client={client}>
          <Stack.Navigator>
            <Stack.Screen name="First" component={Screen} />
            <Stack.Screen name="Second" component={WithDrawer} />
          </Stack.Navigator>
        </ApolloProvider>
      </NavigationContainer>
    </GestureHandlerRootView>
  </SafeAreaProvider>
);

const PlainRows = lazy(async () => ({default: (await import('./PlainRows')).PlainRows}));

const Rows = () => (
  <Suspense>
    <PlainRows />
  </Suspense>
);

registerRootComponent(location.pathname === '/rows' ? Rows : EmptyApp);
