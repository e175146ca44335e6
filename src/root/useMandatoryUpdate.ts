import {useStore} from '@/runtime/storage';
import {appUpdateStore} from '@/runtime/stores';

/** Whether the app may not be used before it is updated. */
export const useMandatoryUpdate = (): boolean =>
  useStore(appUpdateStore, ({isMandatory}) => isMandatory);
