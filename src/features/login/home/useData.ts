import {useState} from 'react';
import {leaveApp} from '@/platform/backButton';
import {useBackHandler} from '@/ui/page';
import {useTabs} from '@/ui/tabs';
import {type LoginContextValue, type MaskedUserDetails} from './LoginContext';
import {keepAccountName, readAccountName} from './savedAccountName';
import {previousStep, requestedStep} from './steps';

/** The current step, and what the steps share. */
export function useData(tab?: string) {
  const [{activeTab: step}, {changeTab}] = useTabs(requestedStep(tab));
  const [accountName, setAccountName] = useState(readAccountName);
  const [otpToken, setOtpToken] = useState('');
  const [maskedUserDetails, saveMaskedUserDetails] = useState<MaskedUserDetails>();

  const context: LoginContextValue = {
    changeTab,
    getAccountName: () => accountName,
    saveAccountName(name) {
      setAccountName({name});
      keepAccountName(name);
    },
    getOtpToken: () => otpToken,
    setOtpToken,
    getMaskedUserDetails: () => maskedUserDetails,
    saveMaskedUserDetails,
  };

  const previous = previousStep[step];
  const goBack = () => (previous ? changeTab(previous) : leaveApp());
  useBackHandler(goBack);

  return [{step, canGoBack: previous !== undefined, context}, {goBack}] as const;
}
