import {useLoadOnce} from '@/runtime/net';
import {useBackHandler} from '@/ui/page';
import {useLoginNavigator} from '../shared/useLoginNavigator';
import {checkLink} from './checkLink';
import {targets, tracker} from './targets';

/** What the link with this token is good for, and the ways on when it is good for nothing. */
export function useResetLink(token: string) {
  const {goToLogin} = useLoginNavigator();
  const link = useLoadOnce(checkLink, token);

  useBackHandler(() => {
    if (link.error) goToLogin();
    else tracker.back();
  });

  const requestNewLink = () => {
    tracker.target(targets.RESEND_LINK).click();
    goToLogin('forgot_password');
  };

  return [link, {retry: link.reload, goToLogin, requestNewLink}] as const;
}
