import {useAppNavigator} from '@/shell/navigation';
import {type LoginStep} from '../home/steps';

/** The way to the screens of the login. */
export function useLoginNavigator() {
  const [, {goToLogin: open}] = useAppNavigator();
  return {
    // `pop` returns to the login screen that lies below.
    goToLogin: (tab: LoginStep = 'enter_account_name') =>
      open({screen: 'LoginHome', params: {tab}, pop: true}),
    goToSignUp: () => open({screen: 'SignUp'}),
  };
}
