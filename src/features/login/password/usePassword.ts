import {useState} from 'react';
import {Keyboard} from 'react-native';
import {errorReportingTrackLoginEvent} from '@/runtime/analytics';
import {type RequestError} from '@/runtime/net';
import {useLoginContext} from '../home/LoginContext';
import {postOtp, useStartSession} from '../shared/session';
import {showFailure} from '../shared/showFailure';
import {useAttempt} from '../shared/useAttempt';
import {validateCredentials} from './requests';
import {targets, tracker} from './targets';

export function usePassword() {
  const {changeTab, getAccountName, saveAccountName, setOtpToken} = useLoginContext();
  const startSession = useStartSession();
  const [password, setPassword] = useState('');
  const [fieldError, setFieldError] = useState('');
  const [credentials, check] = useAttempt(validateCredentials);
  const [session, openSession] = useAttempt(postOtp);
  const {name: accountName = '', asksForCode} = getAccountName() ?? {};

  const fail = (error: RequestError) => {
    showFailure(error);
    tracker.target(targets.VALIDATE).failure();
  };

  const logIn = async (isRetry = false): Promise<void> => {
    const accepted = await check({username: accountName.trim(), password, asksForCode});
    if (accepted.error === 'CANCELLED') return;
    if (accepted.error) {
      fail(accepted.error);
      return;
    }
    const {token, otp_enabled} = accepted.data;
    setOtpToken(token);
    saveAccountName(accountName, otp_enabled);
    tracker.target(targets.VALIDATE).success();
    if (otp_enabled) {
      changeTab('enter_otp');
      return;
    }
    const opened = await openSession({token});
    if (opened.error === 'CANCELLED') return;
    // The session may have begun, its answer got lost, and the token be used up.
    if (opened.error?.code === 'INVALID_LOGIN_TOKEN' && !isRetry) return logIn(true);
    if (opened.error) fail(opened.error);
    else startSession(opened.data);
  };

  const submit = () => {
    Keyboard.dismiss();
    tracker.target(targets.VALIDATE).submit();
    void errorReportingTrackLoginEvent();
    setFieldError(password ? '' : 'Please fill your password');
    if (password) void logIn();
  };

  const gotoEnterAccountName = () => {
    tracker.target(targets.CHANGE_USERNAME).click();
    changeTab('enter_account_name');
  };

  const gotoForgotPassword = () => {
    tracker.target(targets.FORGOT_PASSWORD).click();
    changeTab('forgot_password');
  };

  return [
    {accountName, password, fieldError, isLoggingIn: credentials.loading || session.loading},
    {setPassword, submit, gotoEnterAccountName, gotoForgotPassword},
  ] as const;
}
