import {showSnackbar} from './useHelperViews';
import {ToastType} from './toastType';

export const showToast = (message: string, type = ToastType.SHORT): void =>
  showSnackbar({text: message, duration: type === ToastType.LONG ? 'medium' : 'short'});
