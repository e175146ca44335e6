import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {InboxScreen} from './inbox/InboxScreen';
import {SettingsScreen} from './settings/SettingsScreen';

export type NotificationsStackParams = {
  NotificationsHome: undefined;
  Settings: undefined;
};

const Stack = createNativeStackNavigator<NotificationsStackParams>();

/** What the marketplace tells the seller, and what it may tell. */
export function NotificationsStack() {
  return (
    <Stack.Navigator initialRouteName="NotificationsHome" screenOptions={{headerShown: false}}>
      <Stack.Screen
        name="NotificationsHome"
        component={InboxScreen}
        options={{title: 'Notifications'}}
      />
      <Stack.Screen name="Settings" component={SettingsScreen} />
    </Stack.Navigator>
  );
}
