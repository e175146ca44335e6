import {postForm} from '@/runtime/net';

interface PasswordStatus {
  /** False: the account has no password yet, and a link to set one went to these contacts. */
  eligible?: boolean | null;
  email_id?: string | null;
  contact_no?: string | null;
}

export const checkSellerPwdStatusAPI = (accountName: string) =>
  postForm<PasswordStatus>(
    '/user/checkeligibility',
    {user_name: accountName.trim()},
    {changes: 'nothing if sent twice'},
  );
