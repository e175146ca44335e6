import {useEffect} from 'react';
import {useStore} from '@/runtime/storage';
import {appUpdateStore} from '@/runtime/stores';
import {useAppNavigator} from '@/shell/navigation';

/** Whether the app may not be used before it is updated; leads to the update screen when so. */
export function useMandatoryUpdate(): boolean {
  const isMandatory = useStore(
    appUpdateStore,
    update => update.isUpdateAvailable && update.isMandatory,
  );
  const [, {goToAppUpdate}] = useAppNavigator();
  useEffect(() => {
    if (isMandatory) goToAppUpdate();
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once for each update, not each drawing
  }, [isMandatory]);
  return isMandatory;
}
