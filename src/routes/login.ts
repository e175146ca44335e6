import {type Area} from './area';

export type LoginScreens = {
  LoginHome: {tab?: string} | undefined;
  /** The link of a mail brings the token. */
  ResetPassword: {token?: string} | undefined;
  SignUp: undefined;
};

/** All that a seller can do before logging in. */
export const login: Area<LoginScreens> = {
  path: 'login',
  screens: {
    LoginHome: {
      title: 'Login',
      path: '',
      // Part of the app's first file: whoever opens the app in a browser waits for no other.
      // eslint-disable-next-line @typescript-eslint/no-require-imports -- an import() has its own file
      load: async () => require('@/features/login/home/LoginScreen'),
    },
    ResetPassword: {
      title: 'Reset Password',
      path: 'resetPassword',
      load: () => import('@/features/login/resetPassword/ResetPasswordScreen'),
    },
    SignUp: {
      title: 'Sign Up',
      path: 'signup',
      load: () => import('@/features/login/signUp/SignUpScreen'),
      animation: 'none',
    },
  },
};
