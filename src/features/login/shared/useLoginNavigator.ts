import {useAppNavigator} from '@/shell/navigation';
import {type LoginStep} from '../home/steps';

/** The way to the screens of the login. */
export function useLoginNavigator() {
  const [, {goToLogin: open}] = useAppNavigator();
  return [
    {},
    {
      // `pop` returns to the login screen below, with what the seller typed there.
      goToLogin: ({tab}: {tab: LoginStep} = {tab: 'enter_account_name'}) =>
        open({screen: 'LoginHome', params: {tab}, pop: true}),
      goToSignUp: () => open({screen: 'SignUp'}),
    },
  ] as const;
}
