import {useEffect} from 'react';
import {useInappUpdate} from '@/features/appUpdate';
import {updateUserProperty} from '@/runtime/analytics';
import {useHasBottomTabs} from '@/runtime/remote';
import {askForAdvertisingId} from '@/shell/policy';

/** What the whole app has beside its screens, and the first of them can do without. */
export function Companions() {
  const hasBottomTabs = useHasBottomTabs();
  useInappUpdate();
  useEffect(() => void askForAdvertisingId(), []);
  useEffect(() => updateUserProperty('nav_group_variant', hasBottomTabs), [hasBottomTabs]);
  return null;
}
