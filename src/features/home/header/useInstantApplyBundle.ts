import {useIsFocused} from '@react-navigation/native';
import {useEffect} from 'react';
import {restartIntoWaitingUpdate} from '@/platform/bundleUpdate';
import {useDCSConfig} from '@/runtime/remote';

/** Restarts the app into a downloaded update, while no other screen holds what the seller has typed. */
export function useInstantApplyBundle() {
  const {enableInstantBundleUpdate} = useDCSConfig();
  const isDue = useIsFocused() && enableInstantBundleUpdate === true;
  useEffect(() => {
    if (isDue) void restartIntoWaitingUpdate();
  }, [isDue]);
}
