import {useState} from 'react';
import {leaveApp} from '@/platform/backButton';
import {snackbar} from '@/ui/overlays';
import {useBackHandler} from '@/ui/page';
import {useTabs} from '@/ui/tabs/Tabs';
import {type LoginContextValue, type MaskedUserDetails} from './LoginContext';
import {keepAccount, readAccount} from './savedAccount';
import {type LoginStep, previousStep, requestedStep} from './steps';

/** The current step, and what the steps share. */
export function useLoginSteps(tab?: string) {
  // Who is sent back to the first step by name may have left it since the app was opened without one.
  const [{activeTab: step}, {changeTab: showStep}] = useTabs(requestedStep(tab), tab ?? null);
  const [account, setAccount] = useState(readAccount);
  const [otpToken, setOtpToken] = useState('');
  const [maskedUserDetails, saveMaskedUserDetails] = useState<MaskedUserDetails>();

  /** What was said of one step is not about the next. */
  const changeTab = (next: LoginStep) => {
    snackbar.hide();
    showStep(next);
  };

  const context: LoginContextValue = {
    changeTab,
    getAccountName: () => account,
    saveAccountName(name, asksForCode = name === account?.name ? account.asksForCode : undefined) {
      setAccount({name, asksForCode});
      keepAccount({name, asksForCode});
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
