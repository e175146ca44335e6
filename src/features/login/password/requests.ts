import {postForm} from '@/runtime/net';

interface AcceptedPassword {
  token: string;
  /** The account confirms its logins with a one-time password. */
  otp_enabled: boolean;
}

interface Credentials {
  username: string;
  password: string;
  /** Then each check sends one. Unknown before the account's first login on this phone. */
  asksForCode?: boolean;
}

export const validateCredentials = ({username, password, asksForCode}: Credentials) =>
  postForm<AcceptedPassword>(
    '/user/validate/credentials',
    {user_name: username, password},
    {
      changes: asksForCode === false ? 'nothing if sent twice' : 'nobody sees',
      headers: {X_SCREEN_NAME: 'Login'},
    },
  );
