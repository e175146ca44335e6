import {useState} from 'react';
import {Keyboard} from 'react-native';
import {useAppNavigator} from '@/shell/navigation';
import {useLoginContext} from '../home/LoginContext';
import {showFailure} from '../shared/showFailure';
import {useAttempt} from '../shared/useAttempt';
import {checkSellerPwdStatusAPI} from './requests';
import {targets, tracker} from './targets';

export function useAccountName() {
  const {changeTab, getAccountName, saveAccountName, saveMaskedUserDetails} = useLoginContext();
  const [, {goToLogin}] = useAppNavigator();
  const [accountName, setAccountName] = useState(getAccountName()?.name ?? '');
  const [fieldError, setFieldError] = useState('');
  const [{loading}, check] = useAttempt(checkSellerPwdStatusAPI);

  const submit = async () => {
    Keyboard.dismiss();
    tracker.target(targets.NEXT).click();
    if (!accountName.trim()) {
      setFieldError('Please fill username or email or phone number');
      return;
    }
    setFieldError('');
    const {data: status, error} = await check(accountName);
    if (error === 'CANCELLED') return;
    if (error) {
      showFailure(error, 'Something went please retry');
      return;
    }
    saveAccountName(accountName);
    if (status.eligible === false) {
      saveMaskedUserDetails({emailId: status.email_id, contactNo: status.contact_no});
      changeTab('password_not_set');
    } else {
      changeTab('enter_password');
    }
  };

  const gotoSignUp = () => {
    tracker.target(targets.SIGNUP).click();
    goToLogin({screen: 'SignUp'});
  };

  return [
    {accountName, fieldError, isChecking: loading},
    {setAccountName, submit, gotoSignUp},
  ] as const;
}
