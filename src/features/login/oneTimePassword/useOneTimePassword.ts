import {useRef} from 'react';
import {snackbar} from '@/ui/overlays';
import {useLoginContext} from '../home/LoginContext';
import {postOtp, useStartSession} from '../shared/session';
import {showFailure} from '../shared/showFailure';
import {useAttempt} from '../shared/useAttempt';
import {resendOTP} from './requests';
import {targets, tracker} from './targets';

export function useOneTimePassword() {
  const {changeTab, getOtpToken, setOtpToken} = useLoginContext();
  const startSession = useStartSession();
  const [checkReq, check] = useAttempt(postOtp);
  const [resendReq, resend] = useAttempt(resendOTP);
  /** None when the seller has left this step meanwhile. */
  const nextToken = useRef<Promise<string | undefined>>(undefined);

  const submit = async (otp: string) => {
    tracker.target(targets.LOGIN).click();
    // A message can be quicker than the reply with the token that its code belongs to.
    const token = resendReq.loading ? await nextToken.current : getOtpToken();
    if (token === undefined) return;
    const {data, error} = await check({otp, token});
    if (error === 'CANCELLED') return;
    if (!error) {
      tracker.target(targets.LOGIN).success();
      startSession(data);
      return;
    }
    tracker.target(targets.LOGIN).failure();
    if (error.code === 'INVALID_OTP') tracker.target(targets.INVALID_OTP).error();
    if (error.code === 'INVALID_LOGIN_TOKEN') {
      changeTab('enter_password');
      tracker.target(targets.INVALID_LOGIN_TOKEN).error();
    }
    showFailure(error);
  };

  const resendCode = async () => {
    tracker.target(targets.RESEND_OTP).click();
    const token = getOtpToken();
    const {data, error} = await resend({token});
    if (error === 'CANCELLED') return undefined;
    if (error) {
      snackbar.show({text: 'Unable to send OTP. Please try again.', error});
      tracker.target(targets.RESEND_OTP).failure();
    } else if (data.token) {
      snackbar.show({text: 'OTP Resent', variant: 'positive'});
      setOtpToken(data.token);
      tracker.target(targets.RESEND_OTP).success();
    }
    return data?.token ?? token;
  };

  const requestNewCode = () => {
    nextToken.current = resendCode();
  };

  return [
    {isChecking: checkReq.loading, isResending: resendReq.loading},
    {submit, requestNewCode},
  ] as const;
}
