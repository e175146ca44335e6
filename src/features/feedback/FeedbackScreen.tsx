import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {FeedbackHome} from './FeedbackHome';

const Stack = createNativeStackNavigator<{FeedbackHome: undefined}>();

export function FeedbackScreen() {
  return (
    <Stack.Navigator screenOptions={{headerShown: false}}>
      <Stack.Screen
        name="FeedbackHome"
        component={FeedbackHome}
        options={{title: 'Send feedback'}}
      />
    </Stack.Navigator>
  );
}
