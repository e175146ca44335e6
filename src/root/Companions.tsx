import {useEffect} from 'react';
import {useInappUpdate} from '@/features/appUpdate';
import {updateUserProperty} from '@/runtime/analytics';
import {useHasBottomTabs} from '@/runtime/remote';
import {useUserService} from '@/runtime/session';
import {askForAdvertisingId} from '@/shell/policy';
import {loadHome} from './firstScreen';

/** What the whole app has beside its screens, and the first of them can do without. */
export default function Companions() {
  const hasBottomTabs = useHasBottomTabs();
  const [{isLoggedIn}] = useUserService();
  useInappUpdate();
  useEffect(() => void askForAdvertisingId(), []);
  useEffect(() => updateUserProperty('nav_group_variant', hasBottomTabs), [hasBottomTabs]);
  useEffect(() => {
    if (!isLoggedIn) loadHome();
  }, [isLoggedIn]);
  return null;
}
