import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {LoginScreen} from './home/LoginScreen';
import {ResetPassword} from './resetPassword/ResetPassword';
import {SignUp} from './signUp/SignUp';

export type LoginStackParams = {
  LoginHome: {tab?: string} | undefined;
  /** The link of a mail brings the token. */
  ResetPassword: {token?: string} | undefined;
  SignUp: undefined;
};

const Stack = createNativeStackNavigator<LoginStackParams>();

/** All that a seller can do before logging in. */
export function Login() {
  return (
    <Stack.Navigator initialRouteName="LoginHome" screenOptions={{headerShown: false}}>
      <Stack.Screen name="LoginHome" component={LoginScreen} options={{title: 'Login'}} />
      <Stack.Screen name="ResetPassword" component={ResetPassword} />
      <Stack.Screen name="SignUp" component={SignUp} options={{animation: 'none'}} />
    </Stack.Navigator>
  );
}
