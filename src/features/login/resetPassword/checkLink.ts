import {type RequestResult} from '@/runtime/net';
import {type ServerRule} from './passwordRules';
import {fetchPasswordRules, validateToken} from './requests';

export interface ResetLink {
  /** The account whose password the link sets; missing once the link has expired. */
  loginId?: string;
  rules: ServerRule[];
}

/** Asks the server what the link that holds this token is good for. */
export async function checkLink(token: string): Promise<RequestResult<ResetLink>> {
  const {data: link, error} = await validateToken(token);
  if (error) return {error};
  if (link.error_code) return {data: {rules: []}};
  if (!link.user_login_id) return {error: {}};
  const answer = await fetchPasswordRules();
  if (answer.error) return {error: answer.error};
  return {data: {loginId: link.user_login_id, rules: answer.data.passwordRules}};
}
