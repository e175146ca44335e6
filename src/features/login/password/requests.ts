import {postForm} from '@/runtime/net';

interface AcceptedPassword {
  token: string;
  /** The account confirms its logins with a one-time password. */
  otp_enabled: boolean;
}

export const validateCredentials = ({username, password}: {username: string; password: string}) =>
  postForm<AcceptedPassword>(
    '/user/validate/credentials',
    {user_name: username, password},
    {headers: {X_SCREEN_NAME: 'Login'}},
  );
