import {MakeRequest} from '@/runtime/net';
import {type ServerRule} from './passwordRules';

interface TokenAnswer {
  /** The account whose password the link sets. */
  user_login_id?: string | null;
  /** Present when the link is no longer valid. */
  error_code?: string | null;
}

export const validateToken = (token: string) =>
  MakeRequest<TokenAnswer>({
    method: 'post',
    changes: 'nothing',
    path: '/user/validate/token',
    body: {token_id: token},
  });

export const fetchPasswordRules = () =>
  MakeRequest<{passwordRules: ServerRule[]}>({path: '/user/password/rules'});

interface Reset {
  recovery_id: string;
  new_password: string;
  user_login_id: string;
}

interface ResetAnswer {
  state?: boolean | null;
  error_code?: string | null;
  error_message?: string | null;
}

export const resetPassword = (reset: Reset) =>
  MakeRequest<ResetAnswer>({
    method: 'post',
    changes: 'nobody sees',
    path: '/user/reset_password',
    body: reset,
    refusal: ({error_code, error_message}) =>
      error_code && (error_message || 'Failed to reset password, please retry'),
  });
