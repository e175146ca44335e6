import {useEffect, useEffectEvent} from 'react';
import {useLoginContext} from '../home/LoginContext';
import {showFailure} from '../shared/showFailure';
import {targets, tracker} from './targets';

export function usePasswordNotSet() {
  const {changeTab, getAccountName, getMaskedUserDetails} = useLoginContext();

  const gotoEnterAccountName = () => {
    tracker.target(targets.GOTO_LOGIN).click();
    changeTab('enter_account_name');
  };

  // A link can open this step before any account was named.
  const leaveWithoutAccount = useEffectEvent(() => {
    const saved = getAccountName();
    if (saved?.name) return;
    gotoEnterAccountName();
    if (saved && saved.name === undefined) showFailure({});
  });
  useEffect(() => leaveWithoutAccount(), []);

  return [getMaskedUserDetails(), {gotoEnterAccountName}] as const;
}
