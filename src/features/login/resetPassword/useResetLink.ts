import {useLoadOnce} from '@/runtime/net';
import {useAppNavigator} from '@/shell/navigation';
import {useBackHandler} from '@/ui/page';
import {type LoginStep} from '../home/steps';
import {checkLink} from './checkLink';
import {targets, tracker} from './targets';

/** What the link with this token is good for, and the ways on when it is good for nothing. */
export function useResetLink(token: string) {
  const [, {goToLogin}] = useAppNavigator();
  const showLogin = (tab: LoginStep) => goToLogin({screen: 'LoginHome', params: {tab}});
  const leave = () => showLogin('enter_account_name');
  const link = useLoadOnce(checkLink, token);

  useBackHandler(() => {
    if (link.error) leave();
    else tracker.back();
  });

  const requestNewLink = () => {
    tracker.target(targets.RESEND_LINK).click();
    showLogin('forgot_password');
  };

  return [link, {retry: link.reload, leave, requestNewLink}] as const;
}
