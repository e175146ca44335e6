import {useState} from 'react';
import {useAppNavigator} from '@/shell/navigation';
import {snackbar} from '@/ui/overlays';
import {useAttempt} from '../shared/useAttempt';
import {type ResetLink} from './checkLink';
import {checkPassword} from './passwordRules';
import {resetPassword} from './requests';
import {targets, tracker} from './targets';

/** The new password, typed twice, and its way to the server. */
export function useNewPassword(token: string, link: ResetLink | null) {
  const {loginId = '', rules = []} = link ?? {};
  const [, {goToLogin}] = useAppNavigator();
  const [password, setPassword] = useState('');
  const [confirmation, setConfirmation] = useState('');
  const [confirmationError, setConfirmationError] = useState('');
  const [{loading, data: answer}, send] = useAttempt(resetPassword);
  const checklist = checkPassword(password, rules);
  const passwordValidated = checklist.every(({valid}) => valid);

  const compare = (first: string, second: string) => {
    if (!first) return;
    setConfirmationError(first === second ? '' : 'Confirm Password must be equal to password');
  };

  const changePassword = (text: string) => {
    setPassword(text);
    compare(text, confirmation);
  };

  const changeConfirmation = (text: string) => {
    setConfirmation(text);
    compare(password, text);
  };

  const showLogin = () => goToLogin({screen: 'LoginHome', params: {tab: 'enter_account_name'}});

  const submit = async () => {
    tracker.target(targets.RESET_AND_LOGIN).click();
    // A link works once: after its success there is only the login.
    if (answer?.state) return showLogin();
    const {data, error} = await send({
      recovery_id: token,
      new_password: password,
      user_login_id: loginId,
    });
    if (error === 'CANCELLED') return;
    // A reply that says neither yes nor no tells as little as none.
    if (error ? error.isLost : !data.state) {
      return snackbar.show({
        text: 'It may be set already. Try to log in with it.',
        dismissable: true,
        action: {title: 'LOG IN', onPress: showLogin},
      });
    }
    if (error) {
      const text = error.message || 'Oops! Something went wrong.';
      return snackbar.show({text, error, dismissable: true});
    }
    snackbar.show({text: 'Password Reset Successfully', variant: 'positive'});
    showLogin();
    tracker.target(targets.RESET_PASSWORD).success();
  };

  return [
    {
      loginId,
      password,
      confirmation,
      confirmationError,
      checklist,
      passwordValidated,
      loginButtonDisabled: !password || !passwordValidated || Boolean(confirmationError),
      isSending: loading,
    },
    {changePassword, changeConfirmation, submit},
  ] as const;
}
