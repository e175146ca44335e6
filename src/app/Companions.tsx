import {useEffect} from 'react';
import {useInappUpdate} from '@/features/appUpdate';
import {askForAdvertisingId} from '@/shell/policy';

/** What the whole app has beside its screens, and the first of them can do without. */
export function Companions() {
  useInappUpdate();
  useEffect(() => void askForAdvertisingId(), []);
  return null;
}
