import {useRequest} from '@/runtime/net';
import {useSnackbar} from '@/ui/overlays';
import {useLoginContext} from '../home/LoginContext';
import {postOtp, useStartSession} from '../shared/session';
import {useShowFailure} from '../shared/useShowFailure';
import {resendOTP} from './requests';
import page, {targets} from './targets';

export function useData() {
  const {changeTab, getOtpToken, setOtpToken} = useLoginContext();
  const startSession = useStartSession();
  const showFailure = useShowFailure();
  const [, {show}] = useSnackbar();
  const [checkReq, {submit: check}] = useRequest(postOtp);
  const [resendReq, {submit: resend}] = useRequest(resendOTP);

  const submit = async (otp: string) => {
    page.target(targets.LOGIN).click();
    const {data, error} = await check({otp, token: getOtpToken()});
    if (error === 'CANCELLED') return;
    if (!error) {
      page.target(targets.LOGIN).success();
      startSession(data);
      return;
    }
    page.target(targets.LOGIN).failure();
    if (error.code === 'INVALID_OTP') page.target(targets.INVALID_OTP).error();
    if (error.code === 'INVALID_LOGIN_TOKEN') {
      changeTab('enter_password');
      page.target(targets.INVALID_LOGIN_TOKEN).error();
    }
    showFailure(error);
  };

  const requestNewCode = async () => {
    page.target(targets.RESEND_OTP).click();
    const {data, error} = await resend({token: getOtpToken()});
    if (error === 'CANCELLED') return;
    if (error) {
      show({text: 'Unable to send OTP. Please try again.', variant: 'negative'});
      page.target(targets.RESEND_OTP).failure();
    } else if (data.token) {
      show({text: 'OTP Resent', variant: 'positive'});
      setOtpToken(data.token);
      page.target(targets.RESEND_OTP).success();
    }
  };

  return [{loading: checkReq.loading || resendReq.loading}, {submit, requestNewCode}] as const;
}
