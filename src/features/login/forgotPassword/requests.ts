import {postForm} from '@/runtime/net';

/** Where the link went, made unreadable by the server. */
interface SentLink {
  email_id?: string | null;
  contact_no?: string | null;
}

export const sendForgotPasswordLink = (email: string) =>
  postForm<SentLink>('/user/forgot_password', {email_id: email.trim()});
