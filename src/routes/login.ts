import type * as LoginHome from '@/features/login/home/LoginScreen';
import {type Area} from './area';

export type LoginScreens = {
  LoginHome: {tab?: string} | undefined;
  /** The link of a mail brings the token. */
  ResetPassword: {token?: string} | undefined;
  SignUp: undefined;
};

/** In a browser all else comes in files of its own; whoever opens the app waits for one only. */
const firstScreen = (): typeof LoginHome =>
  // eslint-disable-next-line @typescript-eslint/no-require-imports -- an import would run at once
  require('@/features/login/home/LoginScreen');

/** All that a seller can do before logging in. */
export const login: Area<LoginScreens> = {
  path: 'login',
  screens: {
    LoginHome: {
      title: 'Login',
      path: '',
      load: async () => firstScreen().LoginScreen,
    },
    ResetPassword: {
      title: 'Reset Password',
      path: 'resetPassword',
      load: async () =>
        (await import('@/features/login/resetPassword/ResetPasswordScreen')).ResetPasswordScreen,
    },
    SignUp: {
      title: 'Sign Up',
      path: 'signup',
      load: async () => (await import('@/features/login/signUp/SignUpScreen')).SignUpScreen,
      animation: 'none',
    },
  },
};
