import {useState} from 'react';
import {useLoginContext} from '../home/LoginContext';
import {showFailure} from '../shared/showFailure';
import {useAttempt} from '../shared/useAttempt';
import {sendForgotPasswordLink} from './requests';
import {targets, tracker} from './targets';

const EMAIL = /[a-z0-9+._%-]{1,256}@[a-z0-9][a-z0-9-]{0,64}(\.[a-z0-9][a-z0-9-]{0,25})+/i;

export function useForgotPassword() {
  const {changeTab} = useLoginContext();
  const [email, setEmail] = useState('');
  const [fieldError, setFieldError] = useState('');
  const [{loading, data: sentLink}, send] = useAttempt(sendForgotPasswordLink);

  const submit = async () => {
    tracker.target(targets.SEND_LINK).click();
    if (!EMAIL.test(email)) {
      setFieldError('Please enter a valid email');
      return;
    }
    setFieldError('');
    const {error} = await send(email);
    if (error && error !== 'CANCELLED') showFailure(error);
  };

  const gotoEnterAccountName = () => {
    tracker.target(targets.GOTO_LOGIN).click();
    changeTab('enter_account_name');
  };

  return [
    {email, fieldError, isSending: loading, sentLink},
    {setEmail, submit, gotoEnterAccountName},
  ] as const;
}
