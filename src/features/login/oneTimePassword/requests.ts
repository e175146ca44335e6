import {postForm} from '@/runtime/net';

/** Sends a new code. The token of the reply takes the place of the one sent. */
export const resendOTP = ({token}: {token: string}) =>
  postForm<{token?: string | null}>('/user/resend_otp', {token});
